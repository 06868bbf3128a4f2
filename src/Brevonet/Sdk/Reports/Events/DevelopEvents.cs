/*
 * Declares the events for development, skins and elements as lists of property names. DevelopEvent
 * joins its shared names with the extra ones of each subclass. The skin and element events bypass
 * it and give NewReportJsonPropertiesBase their full lists, so a name added to DevelopEvent
 * doesn't reach them.
 */
namespace VyrSDK.NewReport.JsonProperties;

public abstract class DevelopEvent(string more = "") : NewReportJsonPropertiesBase($"""
    mode_level economy_type mode_level_progress develop_type develop_lv develop_type2 develop_type3 develop_name _duration comat_effectiveness
    combat_attribute model_level_param1 model_level_param2 model_level_param3
    {more}
    """);

public sealed class develop_trail : DevelopEvent;
public sealed class develop_unlock() : DevelopEvent("mode_maxscore mode_difficulty");
/// <summary>
/// Adds 11 names to the 14 shared ones. develop_levelup also adds 11, with mode_name in place of
/// develop_type4.
/// </summary>
public sealed class develop_use() : DevelopEvent("""
    item_id item_type1 item_game item_system item_type2 item_type3 item_name item_type4 item_type5 item_uid develop_type4
    """);
public sealed class develop_levelup() : DevelopEvent("""
    mode_name item_id item_type1 item_game item_system item_type2 item_type3 item_name item_type4 item_type5 item_uid
    """);
public sealed class skin_unlock() : NewReportJsonPropertiesBase("""
    mode_name item_number item_count item_id item_system develop_type2 _duration comat_effectiveness combat_attribute
    """);
public sealed class skin_use() : NewReportJsonPropertiesBase("mode_name _duration comat_effectiveness combat_attribute");
public sealed class element_show() : NewReportJsonPropertiesBase("mode_level ui_name");
public sealed class element_use() : NewReportJsonPropertiesBase("""
    mode_level mode_name activity_name activity_param mode_maxscore ui_name element_type element_name mode_level_progress element_usetimes
    element_event _duration
    """);
/// <summary>
/// Compared with element_use, it adds result and activity_mode and drops mode_maxscore and
/// mode_level_progress.
/// </summary>
public sealed class element_result() : NewReportJsonPropertiesBase("""
    result mode_level mode_name activity_name activity_mode activity_param ui_name element_type element_name element_usetimes element_event
    _duration
    """);
