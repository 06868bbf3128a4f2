/*
 * Declares the events of login, data synchronisation and transfer, each with its complete list of
 * property names. There is no shared list: login_uid is repeated in every class except the last
 * two, and a new login event has to name it as well. The classes hold no logic; they differ only
 * in type and in the text given to NewReportJsonPropertiesBase.
 */
namespace VyrSDK.NewReport.JsonProperties;

public sealed class tcp_delay() : NewReportJsonPropertiesBase("login_uid login_delaytime login_ip");
public sealed class login_register() : NewReportJsonPropertiesBase("login_uid login_result");
public sealed class login_bind() : NewReportJsonPropertiesBase("login_uid");
/// <summary>
/// Lists the result, delay and type of the login, whereas login_success carries only the user id.
/// </summary>
public sealed class login_request() : NewReportJsonPropertiesBase("login_uid login_result login_delaytime login_type");
public sealed class login_success() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_fail() : NewReportJsonPropertiesBase("login_uid login_errormsg");
/// <summary>
/// The state name links this with login_leavefsm, which repeats only login_fsmname and login_uid
/// and none of the timing names.
/// </summary>
public sealed class login_enterfsm() : NewReportJsonPropertiesBase("""
    login_fsmname login_uid login_result login_delaytime login_verify login_sendtime login_receivetime login_interval1 login_interval2
    """);
public sealed class login_leavefsm() : NewReportJsonPropertiesBase("login_fsmname login_uid");
public sealed class login_sdk() : NewReportJsonPropertiesBase("login_uid login_errormsg login_result");
public sealed class login_startserver() : NewReportJsonPropertiesBase("login_uid login_usreid");
public sealed class login_server() : NewReportJsonPropertiesBase("login_uid login_errormsg login_result login_isnewplayer login_isnewdevice");
public sealed class login_startsyndata() : NewReportJsonPropertiesBase("login_uid login_isnewplayer login_isfocusupdate login_delaytime login_verify");
/// <summary>
/// Carries the same two names as login_userid_change, the current and the last user id.
/// </summary>
public sealed class login_SynDatachangeuser() : NewReportJsonPropertiesBase("login_uid login_lastuid");
public sealed class login_focusupdate() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_focusupload() : NewReportJsonPropertiesBase("login_uid");
/// <summary>
/// Lists login_keys beside the user id, as login_syndata_needuploaddata does for the opposite
/// direction.
/// </summary>
public sealed class login_synData_needUpdateData() : NewReportJsonPropertiesBase("login_uid login_keys");
public sealed class login_syndata_needuploaddata() : NewReportJsonPropertiesBase("login_uid login_keys");
public sealed class login_syndata_actionsuccess() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_syndata_fsmsuccess() : NewReportJsonPropertiesBase("login_uid");
/// <summary>
/// Has login_errorcode but no login_errormsg; login_ReportGameNetInfo carries both.
/// </summary>
public sealed class login_nethttperror() : NewReportJsonPropertiesBase("login_uid login_errorcode");
public sealed class login_download_request() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_download_success() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_download_fail() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_upload_request() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_upload_success() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_upload_fail() : NewReportJsonPropertiesBase("login_uid");
public sealed class login_userid_change() : NewReportJsonPropertiesBase("login_uid login_lastuid");
/// <summary>
/// One of the two events here without login_uid, so it can't be matched to a user through that
/// property.
/// </summary>
public sealed class login_ReportGameNetInfo() : NewReportJsonPropertiesBase("""
    result login_errormsg login_errorcode login_time login_nettype login_url
    """);
/// <summary>
/// Passes no text at all, so the base class must stay constructible without an argument.
/// </summary>
public sealed class user_level_update : NewReportJsonPropertiesBase;
