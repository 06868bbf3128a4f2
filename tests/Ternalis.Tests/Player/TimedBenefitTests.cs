/*
 * Checks benefits that hold for a time: free use of a prop, a day without ads, and counts that
 * restart daily. Each test grants something through a model, moves the clock and asks the model
 * again. For ads and daily counts the new state is read after a check, CheckGoBackHome or
 * initPropData, which the tests call themselves.
 */
using Diorama;
using VyrSDK;
using static Brevonet.BaseConfig;

namespace Ternalis.Tests.Player;

public sealed class TimedBenefitTests
{
    private const int Hint = (int)PropType.NOTICE;

    private static TimeModel Times => Models.Get<TimeModel>();

    /// <summary>
    /// The second time is added to what is left of the first: 65 + 60 = 125 minutes, written
    /// "2h5m". Hours are not turned into days, as 26 hours show.
    /// </summary>
    [Theory]
    [InlineData(26 * 60, 0, "26h")]
    [InlineData(10, 30, "40m")]
    [InlineData(65, 60, "2h5m")]
    public void Times_of_free_use_add_up(int first, int second, string left)
    {
        using var game = Game.AtHome();
        Assert.False(Times.IsPropInfinite(Hint));

        Activities.AddReward(new ListArrayInt { datas = [ActivityModel.FreeUse, Hint, first] });
        Times.AddPropTime(Hint, second);

        Assert.Equal(left, Times.GetPropTime(Hint));
        Assert.True(Times.IsPropInfinite(Hint));
        // Free use doesn't touch the supply, which is still the 3 hints from the start.
        Assert.Equal(3, Game.Player.GetPropCount(Hint));
        App.Advance((first + second) * 60, 30);
        Assert.False(Times.IsPropInfinite(Hint));
    }

    /// <param name="isForGood">The player has removed ads permanently on another computer.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Ads_come_back_after_a_day_unless_they_are_gone_for_good(bool isForGood)
    {
        using var game = Game.AtHome();
        Times.IsInfiniteRemoveAD = isForGood;
        if (!isForGood)
        {
            AdsManager.Instance.SetRemoveAds_M();
            Times.SetBuyTemporaryADTime();
        }
        // The check must keep a removal of ads that is still valid, before the test goes on to one
        // that has run out.
        Times.CheckGoBackHome();
        Assert.True(AdsManager.Instance.IsOpenRemoveAds_Override());

        Clock.SetWall(Clock.Wall.AddHours(25));
        App.Advance(2);
        Times.CheckGoBackHome();
        Assert.Equal(isForGood, AdsManager.Instance.IsOpenRemoveAds_Override());

        // The clock was only ahead.
        Clock.SetWall(Clock.Wall.AddHours(-24));
        // 25 hours forward and 24 back is one hour after the purchase, so the day without ads is
        // still running. Its end must therefore not erase the time of purchase.
        App.Advance(2);
        Times.CheckGoBackHome();
        Assert.True(AdsManager.Instance.IsOpenRemoveAds_Override());
    }

    [Fact]
    public void Daily_counts_restart_after_a_leap_year()
    {
        // The last day of 2028 is day 366 and the next one is day 1, so a comparison that expects
        // the number of the day to grow would miss the change.
        using var game = new Game(new DateTime(2028, 12, 31, 23, 59, 0));
        var props = Models.Get<PropModel>();
        props.TodayVideoBuyPropNumber = 3;
        // A second call on the same day must keep the count; the one after midnight must clear it.
        props.initPropData();
        Assert.Equal(3, props.TodayVideoBuyPropNumber);

        App.Advance(90, 1);
        props.initPropData();

        Assert.Equal(0, props.TodayVideoBuyPropNumber);
    }
}
