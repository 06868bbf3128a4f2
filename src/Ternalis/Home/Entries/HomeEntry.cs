using Brevonet;
using Diorama;

namespace Ternalis.UI.MineGameMain;

/// <summary>
/// A button on the home screen that opens a subject's windows. Each subject has its own entries, which home finds by this base class. Most derive
/// from <see cref="RoundEntry"/>.
/// </summary>
public abstract class HomeEntry
{
    private static readonly PerSession<List<HomeEntry>> Found = new(Subjects.CreateAll<HomeEntry>);

    public static List<HomeEntry> All => Found.Value;

    public abstract HomePlace Place { get; }

    /// <summary>The lowest number is at the top. Permanent entries should come first, so that they never move.</summary>
    public abstract int Order { get; }

    /// <summary>Whether the entry is shown.</summary>
    public abstract bool IsDue { get; }

    /// <summary>Name of the entry's template in the home screen's layout.</summary>
    public abstract string Template { get; }

    /// <summary>Creates the item that fills the template. It is refreshed once a second.</summary>
    public abstract BaseItem CreateItem();
}
