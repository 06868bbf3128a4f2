namespace VyrSDK.NewReport.JsonProperties;

public abstract class VideoEvent(string more = "") : NewReportJsonPropertiesBase($"""
    mode_level mode_name activity_name activity_mode activity_mode1 activity_param ui_name video_name activity_step_old activity_param1
    activity_step_old2 activity_step_old3 activity_param2 activity_mode3 activity_mode2 activity_param3 develop_type develop_lv develop_type2
    develop_type3 develop_name ui_mode_last video_param _duration video_param1 video_param2 comat_effectiveness combat_attribute
    {more}
    """);

public abstract class InterstitialEvent(string more = "") : NewReportJsonPropertiesBase($"""
    mode_level mode_name video_name _duration comat_effectiveness combat_attribute
    {more}
    """);

public sealed class video_unable() : VideoEvent("mode_level_skin mode_level_error mode_maxscore mode_difficulty");
public sealed class video_noAds() : VideoEvent("mode_level_skin mode_level_error mode_maxscore mode_difficulty mode_level_progress");
public sealed class video_show() : VideoEvent("mode_level_skin mode_level_error mode_maxscore mode_difficulty mode_level_progress");
public sealed class video_click() : VideoEvent("""
    mode_level_skin mode_level_error mode_maxscore mode_difficulty mode_level_progress mode_level_score mode_level_name mode_level_index
    """);
public sealed class video_success() : VideoEvent("""
    mode_level_skin mode_level_error mode_maxscore mode_difficulty mode_level_progress mode_level_index
    """);
public sealed class video_fail() : VideoEvent("mode_level_skin mode_level_error mode_maxscore mode_difficulty mode_level_progress");
public sealed class video_play : VideoEvent;
public sealed class insert_all : InterstitialEvent;
public sealed class insert_nonet : InterstitialEvent;
public sealed class insert_select : InterstitialEvent;
public sealed class insert_show() : InterstitialEvent("mode_level_progress video_param1");
public sealed class insert_show_level() : NewReportJsonPropertiesBase("_duration comat_effectiveness combat_attribute");
public sealed class inters_click() : NewReportJsonPropertiesBase("_duration comat_effectiveness combat_attribute");
