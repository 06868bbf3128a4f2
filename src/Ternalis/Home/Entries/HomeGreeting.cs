using Diorama;

namespace Ternalis.UI.MineGameMain;

/// <summary>A window that opens by itself at home, one on each visit. Home finds all classes derived from this one.</summary>
public abstract class HomeGreeting
{
    private static readonly PerSession<List<HomeGreeting>> Found = new(Subjects.CreateAll<HomeGreeting>);

    public static List<HomeGreeting> All => Found.Value;

    // After a start, gifts wait for progress from other computers and for the server's time; otherwise the old data on this computer would count as
    // newer.
    protected static bool MayGive => Player.HasPlayedGame || LoginControl.I.HasCaughtUp && TimeUtil.HasSettled;

    public abstract int Order { get; } // the lowest comes first

    public abstract bool IsDue { get; }

    public virtual bool CanWait => true; // false if waiting for the next visit could cost the player something

    public abstract bool Open(); // false if no window opens: an offer may have ended in the meantime
}
