using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

internal static class Delay
{
    // On game time. Cancelled if the owner ends first.
    public static Tween Call(IAlive owner, float seconds, Action call) => new Timeline().CallAt(seconds, call).OwnedBy(owner);
}
