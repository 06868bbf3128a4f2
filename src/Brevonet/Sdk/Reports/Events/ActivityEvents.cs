/*
 * Declares the activity events by the property names that each one carries. The two abstract
 * classes hold the names shared by their group and append the text in more, and the result goes to
 * NewReportJsonPropertiesBase as one block separated by spaces and line breaks. The concrete
 * classes add no behaviour and only supply their extra names. A name added to a shared list
 * reaches every event derived from it.
 */
namespace VyrSDK.NewReport.JsonProperties;

/// <summary>
/// activity_reset, for example, ends up with these 14 names plus its own 4, so 18. Names are plain
/// text that the compiler doesn't check; comat_effectiveness is spelled the same way in other event
/// lists, and changing it here alone would make them differ.
/// </summary>
public abstract class ActivityEvent(string more = "") : NewReportJsonPropertiesBase($"""
    mode_level mode_name activity_name activity_mode activity_mode1 activity_param activity_param1 activity_param2 activity_mode3 activity_mode2
    activity_param3 comat_effectiveness combat_attribute activity_father_name
    {more}
    """);

public abstract class LiveActivityEvent(string more = "") : NewReportJsonPropertiesBase($"""
    activity_name activity_mode1 activity_mode2 game_id
    {more}
    """);

/// <summary>
/// Without extra names the class needs no parameter list, and more keeps its empty default.
/// </summary>
public sealed class activity_warmup : ActivityEvent;
public sealed class activity_reset() : ActivityEvent("activity_step_old activity_step_old2 activity_step_old3 _duration");
public sealed class activity_unlock() : ActivityEvent("""
    activity_step_new activity_step_old activity_step_old2 activity_step_old3 activity_step_new2 activity_step_new3 _duration
    """);
public sealed class activity_enter() : ActivityEvent("""
    mode_level_skin mode_level_error mode_maxscore mode_difficulty activity_step_new activity_step_old activity_step_old2 activity_step_old3
    activity_step_new2 activity_step_new3 _duration mode_level_index
    """);
/// <summary>
/// Unlike activity_enter, this has no activity_step_new2, activity_step_new3 or mode_level_index,
/// but it adds mode_level_name.
/// </summary>
public sealed class activity_start() : ActivityEvent("""
    mode_level_skin mode_level_error mode_maxscore mode_difficulty activity_step_new activity_step_old activity_step_old2 activity_step_old3
    _duration mode_level_name
    """);
public sealed class activity_fail() : ActivityEvent("""
    activity_step_new activity_step_old mode_level_progress activity_step_old2 activity_step_old3 activity_step_new2 activity_step_new3
    _duration
    """);
/// <summary>
/// Contains every extra name of activity_fail, so one added there probably belongs here too.
/// </summary>
public sealed class activity_success() : ActivityEvent("""
    mode_level_skin mode_level_error mode_maxscore mode_difficulty activity_step_new activity_step_old mode_level_progress activity_step_old2
    activity_step_old3 activity_step_new2 activity_step_new3 mode_currentnum _duration mode_level_name
    """);
public sealed class activity_reward() : ActivityEvent("""
    economy_type activity_step_new activity_step_old activity_step_old2 activity_step_old3 activity_step_new2 activity_step_new3 _duration
    """);
public sealed class activity_giveup() : ActivityEvent("activity_step_new activity_step_old activity_step_old2 activity_step_old3 _duration");
public sealed class activity_complete() : ActivityEvent("""
    mode_level_skin mode_level_error mode_maxscore item_number item_count item_id mode_difficulty item_type1 economy_type ui_name video_name
    game_total game_name_last ui_name_last activity_step_new activity_step_old element_type element_name activity_step_old2 activity_step_old3
    activity_step_new2 activity_step_new3 _duration
    """);
public sealed class live_activity_start : LiveActivityEvent;
public sealed class live_activity_click : LiveActivityEvent;
public sealed class live_activity_update : LiveActivityEvent;
public sealed class live_activity_complete : LiveActivityEvent;
