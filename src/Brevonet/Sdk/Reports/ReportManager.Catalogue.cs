using Brevonet;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK;

// The events that the framework and the game report.
public sealed partial class ReportManager
{
    // These events also contain the game mode.
    public void NewReport_game_unlock(game_unlock ReportClass) => SendInMode(ReportClass);
    public void NewReport_game_loadstart(game_loadstart ReportClass) => SendInMode(ReportClass);
    public void NewReport_game_loadover(game_loadover ReportClass) => SendInMode(ReportClass);
    public void NewReport_game_loadfail(game_loadfail ReportClass) => SendInMode(ReportClass);
    public void NewReport_game_click(game_click ReportClass) => SendInMode(ReportClass);
    public void NewReport_game_round_start(game_round_start ReportClass) => SendInMode(ReportClass);
    public void NewReport_game_round_complete(game_round_complete ReportClass) => SendInMode(ReportClass);
    public void NewReport_item_get(item_get ReportClass) => SendInMode(ReportClass);
    public void NewReport_item_cost(item_cost ReportClass) => SendInMode(ReportClass);
    public void NewReport_item_use(item_use ReportClass) => SendInMode(ReportClass);
    public void NewReport_tools_fail(tools_fail ReportClass) => SendInMode(ReportClass);
    public void NewReport_tools_use(tools_use ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_warmup(activity_warmup ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_unlock(activity_unlock ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_enter(activity_enter ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_start(activity_start ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_fail(activity_fail ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_success(activity_success ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_reward(activity_reward ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_reset(activity_reset ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_giveup(activity_giveup ReportClass) => SendInMode(ReportClass);
    public void NewReport_activity_complete(activity_complete ReportClass) => SendInMode(ReportClass);
    public void NewReport_develop_levelup(develop_levelup ReportClass) => SendInMode(ReportClass);
    public void NewReport_element_use(element_use ReportClass) => SendInMode(ReportClass);
    public void NewReport_element_result(element_result ReportClass) => SendInMode(ReportClass);
    public void NewReport_insert_all(insert_all ReportClass) => SendInMode(ReportClass);
    public void NewReport_insert_nonet(insert_nonet ReportClass) => SendInMode(ReportClass);
    public void NewReport_insert_select(insert_select ReportClass) => SendInMode(ReportClass);
    public void NewReport_insert_show(insert_show ReportClass) => SendInMode(ReportClass);
    public void NewReport_resume_request(resume_request ReportClass) => SendInMode(ReportClass);

    public void NewReport_tools_unlock(tools_unlock ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_live_activity_start(live_activity_start ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_live_activity_click(live_activity_click ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_live_activity_update(live_activity_update ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_live_activity_complete(live_activity_complete ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_develop_trail(develop_trail ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_develop_unlock(develop_unlock ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_develop_use(develop_use ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_element_show(element_show ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_game_ui_sort(game_ui_sort ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_res_downloadstart(res_downloadstart ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_res_downloadover(res_downloadover ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_res_downloadfail(res_downloadfail ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_res_read_fail(res_read_fail ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_mail_check(mail_check ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_mail_delete(mail_delete ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_mail_receive(mail_receive ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_insert_show_level(insert_show_level ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_inters_click(inters_click ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_tcp_delay(tcp_delay ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_register(login_register ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_bind(login_bind ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_request(login_request ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_success(login_success ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_fail(login_fail ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_enterfsm(login_enterfsm ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_leavefsm(login_leavefsm ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_sdk(login_sdk ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_startserver(login_startserver ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_server(login_server ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_startsyndata(login_startsyndata ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_SynDatachangeuser(login_SynDatachangeuser ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_focusupdate(login_focusupdate ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_focusupload(login_focusupload ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_synData_needUpdateData(login_synData_needUpdateData ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_syndata_needuploaddata(login_syndata_needuploaddata ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_syndata_actionsuccess(login_syndata_actionsuccess ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_syndata_fsmsuccess(login_syndata_fsmsuccess ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_nethttperror(login_nethttperror ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_download_request(login_download_request ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_download_success(login_download_success ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_download_fail(login_download_fail ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_upload_request(login_upload_request ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_upload_success(login_upload_success ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_login_upload_fail(login_upload_fail ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_user_level_update(user_level_update ReportClass) => OnNewEvent(ReportClass);
    public void NewReport_resume_success(resume_success ReportClass) => OnNewEvent(ReportClass);
    public void NewReportSkinUnlock(skin_unlock Skin_unlock) => OnNewEvent(Skin_unlock);
    public void NewReportSkinUse(skin_use Skin_name) => OnNewEvent(Skin_name);

    internal void NewReportPayShow(pay_show[]? pay_show)
    {
        if (!isUseNewReport)
            return;
        if (pay_show is null)
            CLog.Warning("上报：payShow数据为null");
        foreach (var product in pay_show ?? [])
            OnNewEvent(product);
    }

    internal void NewReoirtPayClick_WebGL(string sku)
    {
        var click = GetNewReportJsonData<in_app_purchase>();
        (click.action, click.sku) = ("start", sku);
        OnNewEvent(click);
    }

    private void SendInMode(NewReportJsonPropertiesBase record)
    {
        record.mode_name = Mode;
        OnNewEvent(record);
    }

    public sealed class in_app_purchase : NewReportJsonPropertiesBase
    {
        public string? action { get; set; }
        public new string? sku { get; set; }
    }
}
