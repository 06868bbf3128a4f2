/*
 * Draws the wheel's button by laying two pictures, the wheel and its pointer, on the icon node,
 * and keeps the icon's animation in step with the entry's free spins.
 */
using System.Numerics;
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class WheelEntryItem(WheelEntry entry) : RoundEntryItem(entry)
{
    private static readonly Vector2 PointerSize = new(32);
    private static readonly Vector2 PointerPlace = new(0, 32);

    private bool _isHopping;

    public override void OnInitialized()
    {
        base.OnInitialized();
        var icon = Get("Icon");
        // WheelHop.Start looks up the wheel by this name to turn it, so the two must stay equal.
        AddPart(icon, "TurnTable_panel", "luck_wheel", "home").Stretch();
        var pointer = AddPart(icon, "Pointer", "luck_pointer", "home");
        (pointer.Size, pointer.Spot) = (PointerSize, PointerPlace);
    }

    public override void Refresh()
    {
        base.Refresh();
        // Compares the flag with (News > 0). The animation is switched only when the two differ,
        // so repeated refreshes don't restart it.
        if (_isHopping == entry.News > 0)
            return;
        _isHopping = !_isHopping;
        GameControl.I.TurnTable_IconRotate(Get("Icon"), _isHopping);
    }

    private static Picture AddPart(UiNode icon, string name, string sprite, string atlas)
    {
        var part = new Picture(name, icon);
        part.SetSprite(sprite, atlas);
        return part;
    }
}
