using Brevonet;
using Diorama;

namespace Ternalis.UI.MineGameMain;

/// <summary>A button on the home screen that opens a subject's windows. Home finds all classes derived from this one.</summary>
public abstract class HomeEntry
{
    private static readonly PerSession<List<HomeEntry>> Found = new(Subjects.CreateAll<HomeEntry>);

    public static List<HomeEntry> All => Found.Value;

    public abstract HomePlace Place { get; }

    public abstract int Order { get; } // the lowest is at the top; permanent entries come first, so that they never move

    public abstract bool IsDue { get; }

    public abstract string Template { get; } // name of the template in the home screen's layout

    public abstract BaseItem CreateItem(); // fills the template; refreshed once a second
}
