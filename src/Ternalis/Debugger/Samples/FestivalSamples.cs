/*
 * Supplies samples of the festival's exchange and description windows. The exchange needs a
 * running festival, so Open moves its dates around the present before the window is shown.
 */
using Ternalis;
using Ternalis.UI.MineGameMain;

namespace CommonGameModule.Debugger;

internal sealed class FestivalSamples : SubjectSamples
{
    public override IReadOnlyList<WindowSample> AtHome =>
    [
        new("ExchangeUI", static () =>
        {
            Open();
            Player.AddProp(GameHelper.FestivalProp, 34);
            HomeMessages.ChoosePage.Send("");
            ExchangeUI.Open();
        }),
        new("ContentDescribeUI", static () => ContentDescribeUI.Open("Collect firecrackers in the levels and exchange them for gifts.")),
    ];

    public static void Open() // it started an hour ago and lasts three more days
    {
        var festival = ConfigMgr.Instance.dicActivity[(int)ActivityCategory.Spring];
        // Times are in seconds: the start lies 3600 back and the end 262,800 ahead, which is 73
        // hours.
        var now = (int)TimeUtil.severTime;
        (festival.EveryMonth, festival.StartTimeStamp, festival.EndTimeStamp) = (0, now - 3600, now + 3 * 24 * 3600 + 3600);
    }
}
