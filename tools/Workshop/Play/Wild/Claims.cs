using System.Reflection;
using Brevonet;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>Checks that a reward and the note that it was taken change in the same frame. A kill in between would lose it or give it twice.</summary>
internal sealed class Claims(Watch watch)
{
    // Each function counts how often the player has had something. Some counts restart on a new day.
    private static readonly (string Name, Func<long> Count)[] All =
    [
        ("a spin of the wheel", static () => Models.Get<TurntableModel>().TodayLuckDrawNumber),
        ("the wheel's chest", static () => Models.Get<TurntableModel>().IsBoxFull ? 0 : 1),
        ("the daily gift", static () => Player.SignDay_Lock),
        ("a level box", static () => Activities.LevelBoxID),
        ("a star box", static () => Activities.StarBoxID),
        ("a streak of wins", static () => Activities.LastContinuousRewardCount),
        ("a stage of the treasure hunt", static () => Activities.ModelCollectTargetCountIndex),
        ("a card's reward", static () => Cards.SystemList.Sum(static album => album.cardList.Sum(static card => card.rewardNum))),
        ("a full album", static () => Cards.SystemList.Sum(static album => album.rewardNum)),
        ("the festival's shop", static () => Of<ExchangeModelData>(Models.Get<ExchangeModel>()).exchangedList?.Sum(static row => row.times) ?? 0),
        ("a season's prize", static () => Player.GetRankRecord()?.Sum() ?? 0),
        ("free coins", static () => Player.LastGetGetFreeCoinTime),
        ("the gift for coming back", static () => Player.HasReturnGift ? 0 : 1),
        ("a life from the guild", static () => Guilds.GetGuildReward().Values.Count(static gift => gift.hadReceived)),
        ("the guild's weekly gift", static () => Guilds.curWeekHaveReward ? 1 : 0),
        ("a won level", static () => Player.CurLevel),
    ];

    private long[] _claimed = [];
    private long[] _owned = [];
    private string _times = "";

    public void Open() => (_claimed, _owned, _times) = (Count(), Own(), Times()); // call it before every frame

    /// <returns>The rewards taken in this frame.</returns>
    public IEnumerable<string> Check() // call it after every frame
    {
        var (claimed, owned) = (Count(), Own());
        // If the clock was set back, a new period may end earlier than the last one.
        var isRicher = Times() != _times || owned.Length > _owned.Length || owned.Where((count, place) => count > _owned[place]).Any();
        for (var i = 0; i < All.Length; i++)
        {
            if (claimed[i] <= _claimed[i])
                continue;
            var name = All[i].Name;
            watch.Expect("Who has had something owns it.", isRicher, 0, () => $"{name}: {_claimed[i]} became {claimed[i]}, and he owned\n{string.Join(' ', _owned)}, now\n{string.Join(' ', owned)}.");
            yield return name;
        }
    }

    public static T Of<T>(DataManagerBase model) => (T)model.GetType().GetProperty("data", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(model)!;

    private static long[] Count() => [.. All.Select(static claim => claim.Count())];

    // Everything that rewards can consist of, except Times.
    private static long[] Own()
    {
        var game = Of<GameData>(Player);
        return
        [
            game.Coin, game.hpValue, game.Stars,
            Cards.SystemList.Sum(static album => album.cardList.Sum(static card => card.num)),
            Models.Get<BgModel>().BgList.Count(static background => background.unlock),
            .. game.PropDatas.OrderBy(static prop => prop.PropId).Select(static prop => (long)prop.Count),
        ];
    }

    // The end times of endless lives and free helpers.
    private static string Times()
    {
        var time = Of<TimeData>(Models.Get<TimeModel>());
        return $"{Of<GameData>(Player).infinite_HP_Value} {time.magnetTime:O} {time.clockTime:O} {time.noticeTime:O} {time.backTime:O} {time.fanTime:O} {time.thunderTime:O}";
    }
}
