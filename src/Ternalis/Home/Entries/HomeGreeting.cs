using Diorama;

namespace Ternalis.UI.MineGameMain;

/// <summary>
/// A window that opens by itself at home. Each subject has its own greetings, which home finds by this base class. One of them opens per visit, and
/// only if nothing else is open.
/// </summary>
public abstract class HomeGreeting
{
    private static readonly PerSession<List<HomeGreeting>> Found = new(Subjects.CreateAll<HomeGreeting>);

    public static List<HomeGreeting> All => Found.Value;

    /// <summary>
    /// Whether gifts may be given. After a start they wait for progress from other computers and for the server's time; otherwise the old data on
    /// this computer would count as newer.
    /// </summary>
    protected static bool MayGive => Player.HasPlayedGame || LoginControl.I.HasCaughtUp && TimeUtil.HasSettled;

    /// <summary>The lowest number comes first.</summary>
    public abstract int Order { get; }

    public abstract bool IsDue { get; }

    /// <summary>False if waiting for the next visit could cost the player something.</summary>
    public virtual bool CanWait => true;

    /// <returns>True if a window opens. An offer may have ended in the meantime.</returns>
    public abstract bool Open();
}
