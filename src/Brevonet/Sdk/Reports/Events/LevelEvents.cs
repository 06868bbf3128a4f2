/*
 * Declares the events of a level's course, from loading and start to completion, as lists of
 * property names. LevelEvent and RoundEvent each hold a shared list and append what a subclass
 * passes in more; the joined text goes to NewReportJsonPropertiesBase. The two shared lists are
 * independent, so a name needed in both has to be added twice. The last two events use neither
 * list.
 */
namespace VyrSDK.NewReport.JsonProperties;

/// <summary>
/// Holds 34 names including _duration, so a subclass shouldn't list that one again;
/// game_background, for example, comes to 36.
/// </summary>
public abstract class LevelEvent(string more = "") : NewReportJsonPropertiesBase($"""
    mode_level mode_name activity_name activity_mode activity_mode1 activity_param mode_level_skin mode_level_error mode_maxscore
    mode_difficulty activity_step_old activity_param1 mode_level_progress activity_step_old2 activity_step_old3 activity_param2 activity_mode3
    activity_mode2 activity_param3 mode_level_score mode_startnum mode_currentnum mode_maxnum _duration mode_level_answer mode_level_name
    comat_effectiveness combat_attribute model_level_param1 model_level_param2 model_level_param3 model_level_param4 model_level_param5
    model_level_param6
    {more}
    """);

/// <summary>
/// Holds 20 names and, unlike LevelEvent, no _duration. That is why game_round_complete names it
/// itself.
/// </summary>
public abstract class RoundEvent(string more = "") : NewReportJsonPropertiesBase($"""
    _vr_mode_level mode_level mode_name mode_level_error mode_difficulty mode_level_progress mode_level_score mode_level_answer mode_level_name
    model_level_param1 model_level_param2 model_level_param3 model_level_param4 model_level_param5 model_level_param6 mode_level_maxscore
    mode_level_maxstar mode_level_star mode_level_difficulty mode_level_round
    {more}
    """);

/// <summary>
/// _current_diamond and _current_gold are repeated in every LevelEvent subclass except
/// level_gaming; moving them into the shared list would add them to that event too.
/// </summary>
public sealed class game_background() : LevelEvent("_current_diamond _current_gold");
/// <summary>
/// Lists the level's maximum score and stars but not mode_level_star, which later events such as
/// game_progress carry.
/// </summary>
public sealed class game_start() : LevelEvent("""
    ui_name_last mode_level_index mode_level_rangzi mode_level_player word_index_list theme_index _current_diamond _current_gold
    mode_level_maxscore mode_level_maxstar mode_level_difficulty
    """);
public sealed class level_gaming() : LevelEvent("mode_level_index word_index_list theme_index");
/// <summary>
/// Has the same extra names as game_foul, so the two events differ only by type.
/// </summary>
public sealed class game_progress() : LevelEvent("_current_diamond _current_gold mode_level_star mode_level_round");
public sealed class game_foul() : LevelEvent("_current_diamond _current_gold mode_level_star mode_level_round");
public sealed class game_revive() : LevelEvent("_current_diamond _current_gold player_rank mode_level_star mode_level_difficulty mode_level_round");
public sealed class game_fail() : LevelEvent("""
    type_keyboard mode_level_index mode_level_rangzi mode_level_player _current_diamond _current_gold fail_type steps_num steps_cnt
    collision_cnt mode_level_maxscore mode_level_maxstar mode_level_star mode_level_difficulty
    """);
/// <summary>
/// Includes every extra name of game_fail except fail_type, and adds the develop names, the word
/// and theme names, player_rank and activity_param4.
/// </summary>
public sealed class game_complete() : LevelEvent("""
    develop_type develop_lv develop_type2 develop_type3 develop_name type_keyboard mode_level_index mode_level_rangzi mode_level_player
    develop_type4 word_index_list theme_index _current_diamond _current_gold steps_num steps_cnt collision_cnt player_rank mode_level_maxscore
    mode_level_maxstar mode_level_star mode_level_difficulty activity_param4
    """);
public sealed class game_draw() : LevelEvent("_current_diamond _current_gold mode_level_maxscore mode_level_maxstar mode_level_star");
public sealed class game_pause() : LevelEvent("""
    ui_name_last mode_progress mode_level_index word_index_list theme_index _current_diamond _current_gold mode_level_star mode_level_round
    """);
/// <summary>
/// Not an exact mirror of game_pause: mode_level_rangzi and mode_level_player stand where that
/// event has mode_level_index, word_index_list and theme_index.
/// </summary>
public sealed class game_continue() : LevelEvent("""
    ui_name_last mode_progress mode_level_rangzi mode_level_player _current_diamond _current_gold mode_level_star mode_level_round
    """);
/// <summary>
/// Carries mode_level_round_duration beside the inherited _duration, as two separate properties.
/// </summary>
public sealed class game_quit() : LevelEvent("""
    mode_progress _current_diamond _current_gold mode_level_star mode_level_round mode_level_round_duration
    """);
public sealed class game_skip() : LevelEvent("mode_level_index _current_diamond _current_gold steps_num steps_cnt collision_cnt mode_level_star");
public sealed class game_foreground() : LevelEvent("_current_diamond _current_gold mode_level_round");
public sealed class game_unlock() : LevelEvent("_current_diamond _current_gold");
public sealed class game_loadstart() : LevelEvent("_current_diamond _current_gold");
public sealed class game_loadover() : LevelEvent("_current_diamond _current_gold");
/// <summary>
/// Adds _case to the names that game_loadstart and game_loadover carry.
/// </summary>
public sealed class game_loadfail() : LevelEvent("_case _current_diamond _current_gold");
public sealed class game_round_start : RoundEvent;
public sealed class game_round_complete() : RoundEvent("_duration mode_level_round_duration");
/// <summary>
/// Derives directly from the base class, so it gets just these three names and none from
/// LevelEvent.
/// </summary>
public sealed class game_click() : NewReportJsonPropertiesBase("mode_level mode_name mode_difficulty");
public sealed class game_ui_sort() : NewReportJsonPropertiesBase("game_sort");
