using Diorama;

namespace Ternalis.UI.MineGameMain;

/// <summary>
/// Something that opens at home by itself. Every subject keeps its own in its folder, and home finds them by their base class. They come one at a time,
/// each usually once a visit, and only while the player looks at home.
/// </summary>
public abstract class HomeGreeting
{
    private static readonly PerSession<List<HomeGreeting>> Found = new(Subjects.CreateAll<HomeGreeting>);

    public static List<HomeGreeting> All => Found.Value;

    /// <summary>
    /// Gifts may change the player's record. After a start they wait for his progress on other computers, and for the server's time: else the old copy here
    /// would become the newer one.
    /// </summary>
    protected static bool MayGive => Player.HasPlayedGame || LoginControl.I.HasCaughtUp && TimeUtil.HasSettled;

    /// <summary>The lowest comes first.</summary>
    public abstract int Order { get; }

    public abstract bool IsDue { get; }

    /// <summary>It comes again in the same visit, when it is due again.</summary>
    public virtual bool MayRepeat => false;

    public abstract void Open();
}
