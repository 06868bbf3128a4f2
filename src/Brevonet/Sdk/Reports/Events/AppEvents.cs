/*
 * Declares the events for windows, resource downloads, mail, the engine and payments. Each class
 * derives directly from NewReportJsonPropertiesBase and passes its complete list of names, so
 * nothing is shared and a common change has to be made in each class.
 */
namespace VyrSDK.NewReport.JsonProperties;

/// <summary>
/// ui_name_last and ui_last_name are two separate properties. The 8 names of ui_close all occur
/// among these 15.
/// </summary>
public sealed class ui_open() : NewReportJsonPropertiesBase("""
    mode_level mode_name activity_name activity_mode activity_param mode_level_skin mode_level_error mode_maxscore mode_difficulty ui_name
    ui_name_last ui_mode ui_mode_last ui_last_name _duration
    """);
public sealed class ui_close() : NewReportJsonPropertiesBase("""
    mode_level mode_name activity_name activity_mode activity_param ui_name ui_mode _duration
    """);
/// <summary>
/// Has no _case, which the three events after it add to the same names.
/// </summary>
public sealed class res_downloadstart() : NewReportJsonPropertiesBase("gameres_name _duration res_name");
public sealed class res_downloadover() : NewReportJsonPropertiesBase("_case gameres_name _duration res_name");
public sealed class res_downloadfail() : NewReportJsonPropertiesBase("_case gameres_name _duration res_name");
public sealed class res_read_fail() : NewReportJsonPropertiesBase("_case gameres_name _duration res_name");
public sealed class mail_check() : NewReportJsonPropertiesBase("mail_id");
public sealed class mail_delete() : NewReportJsonPropertiesBase("mail_id");
public sealed class mail_receive() : NewReportJsonPropertiesBase("mail_id");
public sealed class engine_error() : NewReportJsonPropertiesBase("engine_errorid engine_errormsg");
public sealed class engine_save_userdata() : NewReportJsonPropertiesBase("engine_data_info");
public sealed class pay_show() : NewReportJsonPropertiesBase("sku");
/// <summary>
/// Carries the level and mode, which resume_success leaves out.
/// </summary>
public sealed class resume_request() : NewReportJsonPropertiesBase("mode_level mode_name sku _duration");
public sealed class resume_success() : NewReportJsonPropertiesBase("sku _duration");
