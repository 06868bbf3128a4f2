/*
 * Shows the members ranked by stars and lets the player collect his prize. OnShow and each
 * NumbersChanged message lead to RefreshSeason, which refreshes the ranking before the labels, the
 * button and the rows read it. Claim checks the prize again, has GuildNetControl mark it as
 * received and pays the coins itself.
 */
using Brevonet;
using Brevonet.Console;
using Diorama.Motion;
using Diorama.Ui;
using VyrSDK;
using VyrSDK.NewReport.JsonProperties;

namespace Ternalis.UI.MainMenu;

/// <summary>The guild's weekly star race. If the guild reaches the goal, each member is paid by his place on the days after the race.</summary>
public sealed class FGuildBattleUI : FBaseUI
{
    /// <summary>
    /// These three are pages of the battleType state, chosen by Condition.
    /// </summary>
    private const string Running = "比赛中";
    private const string Paying = "可领奖";
    private const string Over = "已领奖";

    private const float FillTime = 0.6f;

    private RowList _list = null!;
    private Button _receive = null!;
    private CoinCounter _coins = null!;

    public FGuildBattleUI() => (pkgName, resName) = ("Guild", "GuildBattleUI");

    /// <summary>
    /// The filled part of the bar. The cast avoids whole-number division: 250 of 1000 stars give
    /// 0.25, and 1200 are capped at 1.
    /// </summary>
    private static float Share => Math.Min(1, Guilds.GetStarsOfWeek() / (float)GuildConsts.totalGoalStar);

    /// <summary>
    /// Places count from 1. If the player isn't in the ranking, FindIndex gives -1 and the result
    /// is 0.
    /// </summary>
    private static int MyRank => Guilds.GetGuildRank().FindIndex(static member => member.isMine) + 1;

    protected override void BindFrame()
    {
        (_list, _receive) = (Get<RowList>("List_rank"), Get<Button>("btn_receive"));
        base.BindFrame();
    }

    protected override void InitData()
    {
        _coins = sceneObject.Named<UiNode>("Coins")!.Add(new CoinCounter());
        _list.AddItemRender(ShowRow);
        _receive.AddClick(Claim);
        Listen(GuildMessages.NumbersChanged, RefreshSeason);
    }

    protected override void OnShow(object?[] args)
    {
        var report = ReportManager.Instance.GetNewReportJsonData<activity_start>();
        report.activity_name = "tmstart";
        ReportManager.Instance.NewReport_activity_start(report);
        RefreshSeason();
        _list.ShowOwn(Guilds.GetGuildRank());
        // RefreshSeason has already set the bar to its final value, so it goes back to 0 before
        // the animation fills it.
        Get<Gauge>("progressBar").Value = 0;
        Tweens.Number(0, Share, FillTime, share => Get<Gauge>("progressBar").Value = share, sceneObject).With(Ease.OutCubic);
    }

    /// <summary>
    /// Without a known guild it returns early and leaves the window as it was.
    /// </summary>
    private void RefreshSeason()
    {
        if (Guilds.GetGuildById(Guilds.GetUserInfo()?.guilId) is not { } guild)
            return;
        // Must run before the row count is set and MyRank is read, since both depend on the
        // ranking.
        Guilds.SotRankData(Guilds.OwnStars);
        _list.Count = Guilds.GetGuildRank().Count;
        Get<Picture>("Crest").ShowCrest(guild.id);
        Get<Label>("guildName").Text = guild.name;

        var stars = Guilds.GetStarsOfWeek();
        var isReached = stars >= GuildConsts.totalGoalStar;
        Get<Label>("StarCount").Text = $"{Texts.Number(stars)}/{Texts.Number(GuildConsts.totalGoalStar)}";
        Get<Gauge>("progressBar").Value = Share;
        sceneObject.State("battleType")!.Page = Condition(); // for other code; the layout depends on the goal
        sceneObject.State("Goal")!.Page = isReached ? "reached" : "open";
        _receive.Interactable = Guilds.HasRacePrize;
        // The countdown also says when a prize that has been reached can be collected.
        Get<Label>("txt_finished").Text = !Guilds.IsRewardDay() ? TimeUtil.TheWeeklyCountDown()
            : Texts.Get(!isReached ? "TimeOut.Title" : Guilds.curWeekHaveReward ? "Guild.Collected" : "Guild.Goal");
        // A place without a reward row gives an empty label, because a null value is formatted as
        // no text.
        Get<Label>("OwnPrize").Text = $"{Guilds.GetRankReward(MyRank)?.reward_coin}";
    }

    /// <summary>
    /// On a reward day, Over is chosen whenever there is nothing to collect.
    /// </summary>
    private static string Condition()
    {
        if (!Guilds.IsRewardDay())
            return Running;
        var pays = Guilds.HasRacePrize;
        NLogger.Log(pays ? "本赛季可领奖" : "本赛季已领奖");
        return pays ? Paying : Over;
    }

    private void ShowRow(int index, UiNode row)
    {
        var member = Guilds.GetGuildRank()[index];
        MemberRow.Show(row, "rank", index, member);
        row.Named<Label>("txt_num")!.Text = Texts.Number(member.star);
        // Rows count from 0 and places from 1, so row 0 shows the prize for place 1.
        row.Named<Label>("Prize")!.Text = $"{Guilds.GetRankReward(index + 1)?.reward_coin}";
    }

    private void Claim()
    {
        // The last day that pays may have ended while the window was open.
        if (!Guilds.HasRacePrize || Guilds.GetRankReward(MyRank) is not { } row)
        {
            RefreshSeason();
            return;
        }
        GuildNetControl.I.ReceiveReward(row);
        // ReceiveReward gives only the items, so the coins are added here. The flight below just
        // shows them arriving.
        new Reward(PropType.Coin, row.reward_coin).Give();
        _coins.Receive(CoinFlight.Await(row.reward_coin, Lifetime), _receive.Middle);
        // Brings the button and the texts in line with the prize's new state.
        RefreshSeason();
        var report = ReportManager.Instance.GetNewReportJsonData<activity_reward>();
        report.activity_name = "tmreward";
        ReportManager.Instance.NewReport_activity_reward(report);
    }
}
