using Diorama;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK;

public static class LoginSyncReport
{
    private static readonly PerSession<string> User = new(() => "");

    private static ReportManager Reports => ReportManager.Instance;

    public static void ReportLoginStartSynData(long uid, bool isFocusUpdate, bool isNewPlayer)
    {
        User.Value = $"{uid}";
        Report<login_startsyndata>(record => (record.login_isfocusupdate, record.login_isnewplayer) = (isFocusUpdate ? 1 : 0, isNewPlayer ? 1 : 0));
    }

    public static void ReportLoginSynDataChangeUser(string lastUid) => Report<login_SynDatachangeuser>(record => record.login_lastuid = lastUid);

    public static void ReportLoginFocusUpdate() => Report<login_focusupdate>();

    public static void ReportLoginFocusUpload() => Report<login_focusupload>();

    public static void ReportLoginSynDataNeedUpdateData(List<string>? keys) => Report<login_synData_needUpdateData>(record => record.login_keys = Join(keys));

    public static void ReportLoginSynDataNeedUploadData(List<string>? keys) => Report<login_syndata_needuploaddata>(record => record.login_keys = Join(keys));

    public static void ReportLoginSynDataActionSucess() => Report<login_syndata_actionsuccess>();

    private static string Join(List<string>? keys) => string.Concat(keys?.Select(key => key + "*") ?? []);

    private static void Report<T>(Action<T>? fill = null) where T : NewReportJsonPropertiesBase, new()
    {
        var record = Reports.GetNewReportJsonData<T>();
        record.login_uid = User.Value;
        fill?.Invoke(record);
        Reports.OnNewEvent(record);
    }
}
