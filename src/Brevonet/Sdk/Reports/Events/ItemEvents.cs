/*
 * Declares the item and tool events as lists of property names. The item events get a long shared
 * list from ItemEvent and append their own names, while the tool events pass complete lists
 * straight to NewReportJsonPropertiesBase.
 */
namespace VyrSDK.NewReport.JsonProperties;

public abstract class ItemEvent(string more = "") : NewReportJsonPropertiesBase($"""
    mode_level mode_name activity_name activity_mode activity_mode1 activity_param mode_level_skin mode_level_error mode_maxscore item_number
    item_count item_id mode_difficulty item_type1 economy_type activity_step_old activity_param1 activity_step_old2 activity_step_old3
    activity_param2 activity_mode3 activity_mode2 activity_param3 mode_level_score item_game develop_type develop_lv develop_type2 develop_type3
    item_type2 mode_currentnum item_type3 develop_name _duration mode_level_index item_name item_type4 item_type5 comat_effectiveness
    combat_attribute item_uid
    {more}
    """);

/// <summary>
/// Reaches 45 names, 41 of them shared. mode_level_progress and item_system are also in item_cost
/// but not in item_use, so they can't move to the shared list without changing that event.
/// </summary>
public sealed class item_get() : ItemEvent("element_name mode_level_progress item_system element_usetimes");
public sealed class item_cost() : ItemEvent("mode_level_progress item_system word_index_list theme_index");
public sealed class item_use() : ItemEvent("mode_level_rangzi mode_level_player");
public sealed class tools_unlock() : NewReportJsonPropertiesBase("_duration comat_effectiveness combat_attribute");
public sealed class tools_fail() : NewReportJsonPropertiesBase("mode_level mode_name _case _duration comat_effectiveness combat_attribute");
public sealed class tools_use() : NewReportJsonPropertiesBase("""
    mode_level mode_name mode_maxscore mode_level_progress mode_progress _duration comat_effectiveness combat_attribute
    """);
