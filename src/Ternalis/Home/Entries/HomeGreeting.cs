using Diorama;

namespace Ternalis.UI.MineGameMain;

/// <summary>
/// Something that opens at home by itself. Every subject keeps its own in its folder, and home finds them by their base class. One of them comes
/// in a visit, and only while the player looks at home.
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

    /// <returns>Whether a window opens. An offer may turn out to be over.</returns>
    public abstract bool Open();
}
