/*
 * Sends a record to ReportManager for each step of the login. Every method gets an empty record of
 * its type, fills in what is known at that step and passes it on. ReportLoginServer also stores
 * the user id, which the later records of the same login then carry.
 */
using Diorama;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace CommonGameModule.Login;

public static class Report
{
    /// <summary>
    /// Empty until ReportLoginServer has run.
    /// </summary>
    private static readonly PerSession<string> User = new(() => "");

    public static string uid => User.Value; // from the server's last answer

    private static ReportManager Reports => ReportManager.Instance;

    public static void ReportLoginRequest() => Reports.NewReport_login_request(New<login_request>());

    public static void ReportLoginSdk(int result, string message)
    {
        var record = New<login_sdk>();
        (record.login_result, record.login_errormsg) = (result, message);
        Reports.NewReport_login_sdk(record);
    }

    /// <summary>
    /// Takes the id from its caller, because the server hasn't answered yet and uid could still
    /// belong to an earlier login.
    /// </summary>
    public static void ReportLoginStartServer(string? userId)
    {
        var record = New<login_startserver>();
        record.login_usreid = userId;
        Reports.NewReport_login_startserver(record);
    }

    public static void ReportLoginServer(long userId, int result, string message, int isNewDevice, int isNewPlayer)
    {
        // Must come before the record is filled, which reads uid. For the id 42, this record and
        // the following ones carry the text "42".
        User.Value = $"{userId}";
        var record = New<login_server>();
        (record.login_errormsg, record.login_result, record.login_uid) = (message, result, uid);
        (record.login_isnewdevice, record.login_isnewplayer) = (isNewDevice, isNewPlayer);
        Reports.NewReport_login_server(record);
    }

    public static void ReportLoginRegister() => Reports.NewReport_login_register(NewOfUser<login_register>());
    public static void ReportLoginSynDataFsmSuccess() => Reports.NewReport_login_syndata_fsmsuccess(NewOfUser<login_syndata_fsmsuccess>());
    public static void ReportLoginBind() => Reports.NewReport_login_bind(NewOfUser<login_bind>());
    public static void ReportLoginSuccess() => Reports.NewReport_login_success(NewOfUser<login_success>());
    /// <summary>
    /// Nothing here resets the id. If a login fails before the server answers, its record carries
    /// the id of the previous answer, or empty text if there was none.
    /// </summary>
    public static void ReportLoginFail() => Reports.NewReport_login_fail(NewOfUser<login_fail>());

    public static void ReportLoginEnterFsm(string state)
    {
        var record = New<login_enterfsm>();
        record.login_fsmname = state;
        Reports.NewReport_login_enterfsm(record);
    }

    public static void ReportLoginLeaveFsm(string state)
    {
        var record = New<login_leavefsm>();
        record.login_fsmname = state;
        Reports.NewReport_login_leavefsm(record);
    }

    private static T New<T>() where T : NewReportJsonPropertiesBase, new() => Reports.GetNewReportJsonData<T>();

    /// <summary>
    /// Only for record types whose base has login_uid; the others are created with New and filled
    /// by their own method.
    /// </summary>
    private static T NewOfUser<T>() where T : NewReportJsonPropertiesBase, new()
    {
        var record = New<T>();
        record.login_uid = uid;
        return record;
    }
}
