using Brevonet;
using Diorama;

namespace Ternalis.UI.MineGameMain;

/// <summary>
/// A way from home to a subject's windows. Every subject keeps its own in its folder, and home finds them by their base class.
/// Most are a <see cref="RoundEntry"/>.
/// </summary>
public abstract class HomeEntry
{
    private static readonly PerSession<List<HomeEntry>> Found = new(Subjects.CreateAll<HomeEntry>);

    public static List<HomeEntry> All => Found.Value;

    public abstract HomePlace Place { get; }

    /// <summary>The lowest is at the top. What stays for ever belongs above what comes and goes, so that it never moves.</summary>
    public abstract int Order { get; }

    /// <summary>There is something for the player. Otherwise the entry is not shown.</summary>
    public abstract bool IsDue { get; }

    /// <summary>The template in the layout of home that the entry is made from.</summary>
    public abstract string Template { get; }

    /// <summary>Fills the template. It is refreshed once a second.</summary>
    public abstract BaseItem CreateItem();
}
