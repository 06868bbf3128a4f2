/*
 * Maps names to actions that, where needed, first change the running game's data so that a reward
 * or purchase is due, and then call the game's own code to take it. Attacks turns these names into
 * steps for Story.Replay: one level step, then a series of deed steps for each name, which differ
 * only in the file replacement before which the kill comes. The actions work on the shared models
 * of the current game, so one must have started before they are called.
 */
using Ternalis;
using Ternalis.UI.MainMenu;
using VyrSDK;

namespace Workshop.Play.Wild;

/// <summary>Everything that a player can buy or claim once, each made available on the home screen.</summary>
internal static class Occasions
{
    private const int Plenty = 1000;
    private const int Place = 2;
    private const int Level = 45; // everything is open by then
    /// <summary>
    /// Numbers count from 1, so the wheel alone gives the steps "deed wheel 1" to "deed wheel 9".
    /// </summary>
    private const int MostReplacements = 9; // the next one comes too late for all of them

    /// <summary>
    /// Shared by gifts and orders and not reset between replays, so that no uid or order number
    /// comes twice in one process.
    /// </summary>
    private static int _last;

    public static readonly IReadOnlyDictionary<string, Action> All = new Dictionary<string, Action>
    {
        ["wheel"] = static () => Models.Get<TurntableModel>().Spin(),
        ["chest"] = static () =>
        {
            Models.Get<TurntableModel>().OpenBoxCount = Models.Get<TurntableModel>().OpenBoxNeeded;
            TurnTableBoxUI.Open();
        },
        ["day"] = static () =>
        {
            Player.SignDay_Lock = TimeUtil.TheTrueDay() - 1;
            GameControl.I.RefreshSignDay_Lock();
        },
        ["levels"] = static () =>
        {
            Fill(static data => data.LevelCount = Plenty);
            Activities.GetLevelBoxReward();
        },
        ["stars"] = static () =>
        {
            Fill(static data => data.StarCount = Plenty);
            Activities.GetStarReward();
        },
        ["coinhunt"] = static () =>
        {
            Fill(static data => data.CoinCollectCount = Plenty);
            Activities.ReceiveCoinCollectReward();
        },
        ["treasures"] = static () =>
        {
            Fill(static data => data.ModelCollectCount = Plenty);
            Activities.GetModelCollectReward();
        },
        ["streak"] = static () => Activities.GrantContinuousReward(),
        ["cards"] = static () => Cards.AddRewardByGroup(1),
        ["card"] = static () =>
        {
            var card = Cards.SystemList[0].cardList[0];
            card.num += Plenty;
            Cards.GetCardItemReward(card);
        },
        ["album"] = static () =>
        {
            // Makes the album complete but not yet rewarded: itemNum equals the number of its
            // cards, and each card's own count grows by one, so a card at 0 ends at 1.
            var album = Cards.SystemList[0];
            (album.rewardNum, album.itemNum) = (0, album.cardList.Count);
            album.cardList.ForEach(static card => card.num++);
            Cards.GetCardSystemReward(album);
        },
        ["season"] = static () => RankGiftUI.Open(RankControl.I.GetRankAwardData(Place, take: true)!, Place),
        ["return"] = static () => ReturnGiftUI.Open(),
        ["guild"] = static () =>
        {
            var gift = new GuildRewardInfo { uid = $"gift {++_last}" };
            Guilds.GetGuildReward()[gift.uid] = gift;
            Guilds.TakeGift(gift);
        },
        ["win"] = static () => GameControl.I.PayForWin(),
        ["buy"] = static () =>
        {
            // Coins come first, so that the purchase doesn't depend on what the player had left.
            Player.Coins += Plenty;
            Player.TryBuyPropForm_BuyPropUI(Player.getPropConfig((int)PropType.MAGNET)!);
        },
        ["pass"] = static () => Order("VEMORA.month"),
        ["noads"] = static () => Order("VEMORA.ads"),
        ["coins"] = static () => Order("VEMORA.coins1"),
    };

    // A kill before each file that they replace.
    public static IEnumerable<Step> Attacks =>
    [
        Step.Of("level", Level),
        .. All.Keys.SelectMany(static _ => Enumerable.Range(1, MostReplacements), static (occasion, replacement) => Step.Of("deed", occasion, replacement)),
    ];

    /// <summary>
    /// Changes the record behind Activities directly, so the claim that follows in each caller
    /// already finds the new count.
    /// </summary>
    private static void Fill(Action<ActivityData> change) => change(Claims.Of<ActivityData>(Activities));

    // Delivers a paid product.
    private static void Order(string product) =>
        SDKMessage.Send("getFailedOrdersByPlatCallback", $$"""[{"orderNo":"{{++_last}}","prodId":"{{product}}","platStatus":"1","clientStatus":"0"}]""");
}
