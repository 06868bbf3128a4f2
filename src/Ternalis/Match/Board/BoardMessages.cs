using System.Numerics;
using Brevonet;
using Diorama;

namespace Ternalis;

/// <param name="Area">On the ground, well inside the edges of the board.</param>
public readonly record struct SafePlace(Area Area);

/// <summary>Where the board belongs, and how large it is there.</summary>
public static class BoardMessages
{
    /// <summary>The play screen has written its borders into <see cref="GameModel.GameArea"/>.</summary>
    public static readonly Message Fit = new(GameEvent.SCENE_RESIZE);

    /// <summary>The height of a banner below the board.</summary>
    public static readonly Message<int> FitPanel = new(GameEvent.BANNEREVEROOT);

    public static readonly Message<SafePlace> Ready = new(GameEvent.PHYSICS_READY);

    /// <summary>The middle of the left and of the right edge, of the near and of the far one, and the latter once more.</summary>
    public static readonly Message<List<Vector3>> Measured = new(GameEvent.INIT_POS);
}
