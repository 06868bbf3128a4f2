/*
 * Hands the interpolated number to a callback; without channels, Tween.Begin skips MakeRoom for
 * it.
 */
using Diorama.Scenes;

namespace Diorama.Motion;

internal sealed class NumberChange(float from, float to, Action<float> set, IAlive? owner) : Change(owner, Channels.None)
{
    public override void Begin() { }

    public override void Apply(float way) => set(from + (to - from) * way);
}
