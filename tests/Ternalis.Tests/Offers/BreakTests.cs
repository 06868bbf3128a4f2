/*
 * Checks when ad breaks interrupt play and to whom their removal is sold. Every test starts a game
 * of its own, and those that depend on a table entry overwrite it in the running ConfigMgr before
 * they raise events or let time pass. Listeners on messages record what comes, and the record is
 * compared as a whole, so a surplus break or phase fails as well as a missing one.
 */
using Diorama;
using VyrSDK;

namespace Ternalis.Tests.Offers;

public sealed class BreakTests
{
    /// <param name="breaks">Which of six exits from a level show a break.</param>
    [Theory]
    [InlineData("-1", 30, "")]
    [InlineData("", 30, "")]
    [InlineData("0", 30, "123456")]
    [InlineData("[2;3]", 30, "36")]
    [InlineData("[3;20;2]", 20, "")]
    [InlineData("[3;20;2]", 21, "246")]
    [InlineData("[1;5]&[2;2]", 6, "246")]
    [InlineData("[1;5]&[2;2]", 5, "")]
    [InlineData("[1;50]|[2;4]", 30, "4")]
    [InlineData("-1&0", 30, "")]
    [InlineData("[5]", 30, "123456")]
    public void Breaks_come_as_the_table_says(string condition, int level, string breaks)
    {
        using var game = Game.AtHome(level);
        // [1;n] lets breaks come only above level n, [2;n] only at every nth exit, and [3;n;m]
        // combines both; & needs both sides, | either one. At level 30, [1;50]|[2;4] fails on its
        // left side and still gives exit 4.
        ConfigMgr.Instance.dicBannerMoudleA[(int)NOTFICTION.Level_Win_Home].condition = condition;
        var came = "";
        var turn = 0;
        // The lambda reads turn when the message comes, so breaks at exits 3 and 6 give "36". For
        // this, turn is declared outside the loop.
        new Brevonet.Message($"{PopMomentType.AD_Remove}").Listen(() => came += turn);
        for (turn = 1; turn <= 6; turn++)
            MoudleManager.Instance.CallEvent(NOTFICTION.Level_Win_Home);
        Assert.Equal(breaks, came);
    }

    [Fact]
    public void A_long_level_offers_a_video_every_half_minute_of_play()
    {
        using var game = Game.InLevel(12);
        (ConfigMgr.Instance.settingConfig.UseTimeAD, ConfigMgr.Instance.settingConfig.TimeADInterval) = (1, 30);
        var offers = 0;
        new Brevonet.Message($"{NOTFICTION.Level_TimeAD}").Listen(() => offers++);
        App.Advance(27, 0.1);
        Assert.Equal(0, offers);
        // 27 + 4 = 31 seconds of play, just past the interval of 30.
        App.Advance(4, 0.1);
        Assert.Equal(1, offers);

        // A minute of pause would add two offers if it counted. The 30 seconds after it bring the
        // play to 61, past the second interval.
        Game.Control.Pause("test");
        App.Advance(60, 0.1);
        Assert.Equal(1, offers);
        Game.Control.Resume("test");
        App.Advance(30, 0.1);
        Assert.Equal(2, offers);
    }

    [Theory]
    [InlineData(20, true, false)]
    [InlineData(21, true, true)]
    [InlineData(21, false, false)]
    public void Removing_ads_is_only_sold_to_players_who_see_ad_breaks(int level, bool areOn, bool isSold)
    {
        using var game = Game.AtHome(level, () => AndroidClass.Answer("isInterstitialReadyStatic", (string game, string kind) => areOn));
        App.Advance(2);
        ShopMessageConfig[] offers = [.. ConfigMgr.Instance.dicShopMessage.Values.Where(row => NoAdsRules.Now.Offers(row, inSmallShop: false))];
        Assert.Equal(isSold ? ["VEMORA.ads2", "VEMORA.TemporaryRemoveADDiscount"] : [], offers.Select(row => row.productID));
    }

    /// <param name="phases">Each phase with its countdown when it begins. On iOS, the offer never opens.</param>
    [Theory]
    [InlineData(false, "Efficacy 01:00:00, LostEfficacy 30:00")]
    [InlineData(true, "LostEfficacy 01:00:00")]
    public void The_offer_to_remove_ads_lasts_as_long_as_the_table_says(bool isIos, string phases)
    {
        using var game = Game.AtHome(21, () => AndroidClass.Answer("isInterstitialReadyStatic", static (string game, string kind) => true));
        MineGameConst.Instance.IsIOS = isIos;
        // In minutes: the second number is the length of the phase that starts at the reset, the
        // first that of LostEfficacy when it follows Efficacy.
        Game.Player.GetRemoveADSGiftConfig()!.Interval = "30;60";
        var seen = new List<string>();
        ShopMessages.NoAdsChanged.Listen(() => seen.Add($"{Game.Player.ADSstate} {Game.Control.ADSTime}"));

        Game.Control.ResetADEfficacyTime();
        // Ten seconds more than the first hour, so the next phase begins but its half hour does
        // not end.
        App.Advance(3610, 1);

        Assert.Equal(phases, string.Join(", ", seen));
    }
}
