/*
 * Looks up the offers of video buttons by id in a table kept for the session, whose rows can be
 * replaced or forgotten.
 */
using Diorama;

namespace Brevonet;

public static class VideoBtnManager
{
    private static readonly PerSession<LazyTable<int, VideoBtnData>> Offers = new(() => new("VideoBtnConfig", "videoBtn:读取视频按钮数据", "视频表", row => row.id, Complete));

    // The two parameters have different names in the table.
    private static void Complete(VideoBtnData row) => (row.Video_param1, row.Video_param2) = (row.videoParam1, row.videoParam2);

    /// <summary>
    /// Returns null after a warning if the id has no row.
    /// </summary>
    public static VideoBtnData? GetVideoBtnData(int id)
    {
        var data = Offers.Value.Find(id);
        if (data is null)
            CLog.Warning($"未找到视频按钮数据===[{id}]");
        return data;
    }

    /// <summary>
    /// Buttons keep the row they hold until they look it up again, as in CheckCanShowVideo.
    /// </summary>
    public static void SetVideoBtnData(Dictionary<int, VideoBtnData> offers) => Offers.Value.Set(offers);

    public static void InvalidateVideoBtnData() => Offers.Value.Forget();
}
