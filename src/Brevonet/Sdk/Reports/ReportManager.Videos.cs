/*
 * Reports opened and closed windows and the steps of a video. The NewReportVideo methods differ in
 * the record type they give to ReportVideoStep, which fills the shared record and sends it with
 * OnNewEvent. ReportVideo and CountVideo use flat keys instead, which KeyOf picks from the flag.
 */
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK;

public sealed partial class ReportManager
{
    public void NewReportOpenUI(string UIName, string UImode = "", string LastUIName = "", string LastUIMode = "")
    {
        var open = GetNewReportJsonData<ui_open>();
        (open.ui_name, open.ui_name_last) = (UIName, LastUIName);
        OnNewEvent(open);
    }

    public void NewReportCloseUI(string UIName, int _duration = 0, string UImode = "")
    {
        var close = GetNewReportJsonData<ui_close>();
        close.ui_name = UIName;
        OnNewEvent(close);
    }

    public void NewReportVideoUnable(string video_name) => ReportVideoStep<video_unable>(video_name);
    public void NewReportVideoNoAds(string video_name) => ReportVideoStep<video_noAds>(video_name);
    public void NewReportVideoShow(string video_name, string video_param1, string video_param2) => ReportVideoStep<video_show>(video_name, video_param1, video_param2);
    public void NewReportVideoClick(string video_name, string video_param1, string video_param2) => ReportVideoStep<video_click>(video_name, video_param1, video_param2);
    public void NewReportVideoPlay(string video_name, string video_param1, string video_param2) => ReportVideoStep<video_play>(video_name, video_param1, video_param2);
    public void NewReportVideoSuccess(string video_name, string video_param1, string video_param2) => ReportVideoStep<video_success>(video_name, video_param1, video_param2);
    public void NewReportVideoFail(string video_name, string video_param1, string video_param2) => ReportVideoStep<video_fail>(video_name, video_param1, video_param2);

    /// <param name="type">0: a video ended and its button is available again; 1: a button appeared; 2: its video is available; 3: it was tapped.</param>
    public void TrackVideo(int type) => TrackVideoStatic(type);

    internal void ReportVideo(string videFlag)
    {
        // TryParse also accepts numbers as text, even those without a member, so IsDefined turns
        // these away. Unknown flags are dropped without a log.
        if (Enum.TryParse<VideFlag>(videFlag, out var flag) && Enum.IsDefined(flag))
            ReportInMode(KeyOf(flag));
    }

    internal void CountVideo(VideFlag flag, string name)
    {
        // Sends one count for the game and, if there is a name, one for that name. Flag2 with the
        // name "revive" in game "Abc" gives the key Videoalive with label "Abc", then the key
        // Videoalive_Abc with label "revive".
        ReportEvent(KeyOf(flag), Game, 1);
        if (name.Length > 0)
            ReportEvent($"{KeyOf(flag)}_{Game}", name, 1);
    }

    /// <summary>
    /// Flags without their own case count as Videoreward, so a new flag that needs another key must
    /// be added here.
    /// </summary>
    private static string KeyOf(VideFlag flag) => flag switch
    {
        VideFlag.Flag2 => ReportDefine.Videoalive,
        VideFlag.Flag3 => ReportDefine.VideoUnlock,
        _ => ReportDefine.Videoreward,
    };

    /// <summary>
    /// Writes all five fields on every call, with empty parameters if the caller has none, so
    /// nothing of an earlier step remains in the shared record. Level and mode are those at the
    /// time of the call.
    /// </summary>
    private void ReportVideoStep<T>(string name, string first = "", string second = "") where T : VideoEvent, new()
    {
        var step = GetNewReportJsonData<T>();
        (step.video_name, step.video_param1, step.video_param2) = (name, first, second);
        (step.mode_level, step.mode_name) = (mode_Level, Mode);
        OnNewEvent(step);
    }
}
