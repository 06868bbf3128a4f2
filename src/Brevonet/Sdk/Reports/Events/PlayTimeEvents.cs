#pragma warning disable CS8981 // Two of the names are single words in lower case.
namespace VyrSDK.NewReport.JsonProperties;

public sealed class start() : NewReportJsonPropertiesBase("""
    mode_name activity_name activity_mode mode_level_skin mode_level_error mode_maxscore mode_difficulty game_total game_name_last _duration
    comat_effectiveness combat_attribute game_lang
    """);
public sealed class start_first() : NewReportJsonPropertiesBase("""
    mode_level activity_name activity_mode game_total _duration comat_effectiveness combat_attribute
    """);
public sealed class gaming() : NewReportJsonPropertiesBase("mode_level mode_name _duration comat_effectiveness combat_attribute");
public sealed class mode_start() : NewReportJsonPropertiesBase("""
    mode_level mode_name activity_name activity_mode mode_maxscore mode_difficulty game_name_last activity_step_old2 activity_step_old3
    mode_level_score mode_startnum mode_currentnum mode_maxnum _duration comat_effectiveness combat_attribute
    """);
public sealed class mode_gaming() : NewReportJsonPropertiesBase("""
    mode_name mode_maxscore mode_difficulty mode_startnum mode_currentnum mode_maxnum _duration comat_effectiveness combat_attribute
    """);
