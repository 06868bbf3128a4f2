using Brevonet;

namespace Ternalis;

/// <summary>Something that the player receives. Every gift, prize and purchase uses <see cref="Give"/>.</summary>
public readonly record struct Reward(PropType Prop, int Count, TimeSpan Time = default) // with a time, the count is ignored
{
    public const PropType CardPack = (PropType)ActivityModel.CardPack; // for the album; the count is the pack's id

    public bool IsTime => Time > TimeSpan.Zero;

    public bool IsNothing => Count == 0 && !IsTime;

    public int Amount => IsTime ? (int)Time.TotalMinutes : Count;

    /// <summary>For lives, the count is minutes without limit.</summary>
    public static Reward Of(int prop, int count) =>
        prop == (int)PropType.HP ? new(PropType.HP, 0, TimeSpan.FromMinutes(count)) : new((PropType)prop, count);

    // [prop, count], [lives, minutes], [card pack, id] or [free use, prop, minutes].
    public static Reward Of(BaseConfig.ListArrayInt entry) => entry.datas switch
    {
        [ActivityModel.FreeUse, var prop, var minutes, ..] => new((PropType)prop, 0, TimeSpan.FromMinutes(minutes)),
        [var prop, var count, ..] => Of(prop, count),
        _ => default,
    };

    public static List<Reward> All(IEnumerable<BaseConfig.ListArrayInt> entries) => [.. entries.Select(static entry => Of(entry))];

    public Reward Twice() => this with { Count = Count * 2, Time = Time * 2 };

    public void Give()
    {
        if (IsNothing)
            return;
        if (IsTime)
            GiveTime();
        else if (Prop == PropType.Coin)
            Player.CoinChange(true, Count);
        else if (Prop == CardPack)
            Cards.AddRewardByGroup(Count);
        else if (Prop == PropType.HP)
            GiveLives();
        else
            Player.AddProp((int)Prop, Count);
    }

    private void GiveTime()
    {
        if (Prop == PropType.HP)
            Player.AddInfiniteHp((float)Time.TotalSeconds);
        else
            Models.Get<TimeModel>().AddPropTime((int)Prop, Amount);
    }

    private void GiveLives()
    {
        for (var i = 0; i < Count; i++)
            Player.AddHp();
    }
}
