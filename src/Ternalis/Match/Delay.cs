using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

internal static class Delay
{
    /// <summary>Calls after so many seconds of play, unless the owner's life is over by then.</summary>
    public static Tween Call(IAlive owner, float seconds, Action call) => new Timeline().CallAt(seconds, call).OwnedBy(owner);
}
