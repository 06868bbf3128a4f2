/*
 * Keeps one column of home entries in line with what is due. Refresh goes through the entries in
 * their order, gives consecutive rows to those that are due until the room is used up, and
 * disposes the items of the others. Show creates an item or moves it to its new row and then
 * refreshes it. The dictionary _shown holds each visible item with its current row.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

// Entries appear and disappear at any time, and the others close the gap.
internal sealed class HomeColumn(BaseUI home, UiNode box, HomePlace place, int room)
{
    private const float Step = 192;
    private const float GrowTime = 0.3f;
    private const float MoveTime = 0.2f;

    private readonly HomeEntry[] _entries = [.. HomeEntry.All.Where(entry => entry.Place == place).OrderBy(static entry => entry.Order)];
    private readonly Dictionary<HomeEntry, (BaseItem Item, int Row)> _shown = [];

    public bool IsEmpty => _shown.Count == 0;

    public void Refresh(bool moves)
    {
        var row = 0;
        foreach (var entry in _entries)
        {
            // The row number rises only for entries that are shown, which closes gaps. With room
            // for 4, a fifth due entry is removed or never created, and its IsDue isn't asked.
            if (row < room && IsDue(entry))
                Show(entry, row++, moves);
            else if (_shown.Remove(entry, out var gone))
                gone.Item.Dispose();
        }
    }

    // Returns false if the check throws. The error is logged, and the other entries are still shown.
    private static bool IsDue(HomeEntry entry)
    {
        var isDue = false;
        Guard.Run(() => isDue = entry.IsDue, entry.GetType().Name);
        return isDue;
    }

    private void Show(HomeEntry entry, int row, bool moves)
    {
        if (!_shown.TryGetValue(entry, out var shown))
        {
            shown = (entry.CreateItem(), row);
            shown.Item.Instantiate(home.Get(entry.Template), box);
            // Row 0 is the template's own place; row 2 is 384 units away from it.
            shown.Item.sceneObject.Spot -= new Vector2(0, Step * row);
            if (moves)
                shown.Item.sceneObject.Scale(0, GrowTime).From().With(Ease.OutBack);
        }
        else if (shown.Row != row)
        {
            // Calculated from the template, not from the item, which may still be moving from an
            // earlier change.
            var place = home.Get(entry.Template).Spot - new Vector2(0, Step * row);
            shown.Item.sceneObject.MoveSpot(place, MoveTime).With(Ease.OutCubic);
        }
        Guard.Run(shown.Item.Refresh, entry.GetType().Name);
        // The new row is stored so that the next refresh doesn't start the same move again.
        _shown[entry] = (shown.Item, row);
    }
}
