using System.Numerics;
using Brevonet;
using Diorama;

namespace Ternalis;

/// <param name="Area">An area on the ground, well inside the board's edges.</param>
public readonly record struct SafePlace(Area Area);

public static class BoardMessages
{
    /// <summary>Sent when the play screen has set <see cref="GameModel.GameArea"/>.</summary>
    public static readonly Message Fit = new(GameEvent.SCENE_RESIZE);

    /// <summary>Height of a banner below the board.</summary>
    public static readonly Message<int> FitPanel = new(GameEvent.BANNEREVEROOT);

    public static readonly Message<SafePlace> Ready = new(GameEvent.PHYSICS_READY);

    /// <summary>The centres of the board's edges: left, right, near, far, and the far one again.</summary>
    public static readonly Message<List<Vector3>> Measured = new(GameEvent.INIT_POS);
}
