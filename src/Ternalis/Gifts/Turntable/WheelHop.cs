/*
 * Plays an endless hop of an icon, which is squeezed, rises, has its wheel turned, drops back and
 * wobbles before a pause. Start builds the whole timeline and keeps it in _hopping, so that Stop
 * can end it later.
 */
using System.Numerics;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis;

internal sealed class WheelHop
{
    private const float HopHeight = 30;
    private const float HopPause = 2;

    private static readonly (float X, float Y, float Time)[] BeforeHop = [(1, 0.7f, 0.2f), (1, 1, 0.03f), (0.9f, 1.1f, 0.03f), (0.8f, 1.2f, 0.04f)];

    private static readonly (float X, float Y, float Time)[] InTheAir = [(0.9f, 1.1f, 0.04f), (1, 1, 0.04f)];

    /// <summary>
    /// The last step is back at (1, 1), so the next round begins at normal size.
    /// </summary>
    private static readonly (float X, float Y, float Time)[] AfterHop =
    [
        (1.1f, 0.9f, 0.04f), (1.2f, 0.8f, 0.05f), (1.1f, 0.9f, 0.05f), (1.08f, 1, 0.04f), (1, 1.08f, 0.05f),
        (1.06f, 1, 0.05f), (1, 1.06f, 0.1f), (1.04f, 1, 0.1f), (1, 1.04f, 0.15f), (1, 1, 0.15f),
    ];

    private Tween? _hopping;

    public void Start(UiNode icon)
    {
        // An earlier loop must end before icon.Spot is read below, since that spot is where the
        // new hop starts and lands.
        Stop(icon);
        var hop = new Timeline();
        Add(BeforeHop);
        hop.Add(icon.MoveSpot(icon.Spot + new Vector2(0, HopHeight), 0.13f));
        Add(InTheAir);
        // -720 degrees are two full turns, so the wheel ends at the angle it had. An icon without
        // this child hops without a turn.
        if (icon.Child("TurnTable_panel") is { } wheel)
            hop.Add(wheel.TurnBy(new Vector3(0, 0, -720), 1).With(Ease.Linear));
        // Spot is read while the timeline is being built, so this is the resting place and not the
        // raised one.
        hop.Add(icon.MoveSpot(icon.Spot, 0.04f));
        Add(AfterHop);
        hop.Gap(HopPause);
        _hopping = hop.Repeat(-1).OwnedBy(icon);

        void Add((float X, float Y, float Time)[] steps)
        {
            foreach (var (x, y, time) in steps)
                hop.Add(icon.Scale(new Vector3(x, y, 1), time));
        }
    }

    public void Stop(UiNode icon)
    {
        _hopping?.End(finish: true);
        _hopping = null;
        icon.LocalAngles = default;
    }
}
