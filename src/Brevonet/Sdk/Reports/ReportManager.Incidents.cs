using Brevonet;
using Diorama;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK;

public sealed partial class ReportManager
{
    private const double SecondsBetweenNetReports = 10;
    private const string Nobody = "空";

    private double _nextNetReport;

    public void Reportclient_error(int errorId, string errorMsg)
    {
        var error = GetNewReportJsonData<engine_error>();
        (error.engine_errorid, error.engine_errormsg) = (errorId, errorMsg);
        OnNewEvent(error);
    }

    public void ReportSaveUserData(string Info)
    {
        var save = GetNewReportJsonData<engine_save_userdata>();
        save.engine_data_info = Info;
        OnNewEvent(save);
    }

    public void ReportLoginUserIDChange(string preUserId, string userId)
    {
        if (!string.IsNullOrEmpty(preUserId) && preUserId == userId)
            return;
        var change = GetNewReportJsonData<login_userid_change>();
        change.login_lastuid = string.IsNullOrEmpty(preUserId) ? Nobody : preUserId;
        change.login_uid = string.IsNullOrEmpty(userId) ? Nobody : userId;
        OnNewEvent(change);
    }

    public void ReportGameNetInfo(int netType, string url, string result, int errorCode, string errorMsg, int time)
    {
        if (Clock.RealNow < _nextNetReport)
        {
            CLog.DefaultLog("网络上报时间间隔不满足要求");
            return;
        }
        _nextNetReport = Clock.RealNow + SecondsBetweenNetReports;
        var info = GetNewReportJsonData<login_ReportGameNetInfo>();
        (info.login_nettype, info.login_url, info.result) = (netType, url, result);
        (info.login_errorcode, info.login_errormsg, info.login_time) = (errorCode, errorMsg, time); // time in milliseconds
        OnNewEvent(info);
    }

    public void ReportGMToolOpen() => ReportActivity("gmtool_open");

    public void ReportGMLogOpen() => ReportActivity("gmtool_showlog");

    internal void ReportGetDType() => ReportActivity("GetDomain_illegal");

    private void ReportActivity(string name)
    {
        var activity = GetNewReportJsonData<activity_start>();
        activity.activity_name = name;
        OnNewEvent(activity);
    }
}
