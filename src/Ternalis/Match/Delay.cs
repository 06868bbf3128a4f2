using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

internal static class Delay
{
    /// <summary>Runs an action after some seconds of game time. Cancelled if the owner ends first.</summary>
    public static Tween Call(IAlive owner, float seconds, Action call) => new Timeline().CallAt(seconds, call).OwnedBy(owner);
}
