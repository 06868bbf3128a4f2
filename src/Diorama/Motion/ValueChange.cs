/*
 * Begin reads the target's current value as the start, and Apply writes the mix of start and goal,
 * so Begin must run before Apply.
 */
using Diorama.Scenes;

namespace Diorama.Motion;

internal sealed class ValueChange<TTarget, TValue>(
    TTarget target, Channels channels, TValue to, Func<TTarget, TValue> get, Action<TTarget, TValue> set, Func<TValue, TValue, float, TValue> mix)
    : Change(target, channels) where TTarget : IAlive
{
    private TValue _from = default!;

    public override void Begin() => _from = get(target);

    public override void Apply(float way) => set(target, mix(_from, to, way));
}
