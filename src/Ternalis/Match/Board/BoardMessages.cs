using System.Numerics;
using Brevonet;
using Diorama;

namespace Ternalis;

public readonly record struct SafePlace(Area Area); // on the ground, well inside the board's edges

public static class BoardMessages
{
    public static readonly Message Fit = new(GameEvent.SCENE_RESIZE); // the play screen has set GameModel.GameArea
    public static readonly Message<int> FitPanel = new(GameEvent.BANNEREVEROOT); // height of a banner below the board
    public static readonly Message<SafePlace> Ready = new(GameEvent.PHYSICS_READY);
    public static readonly Message<List<Vector3>> Measured = new(GameEvent.INIT_POS); // centres of the edges: left, right, near, far, and far again
}
