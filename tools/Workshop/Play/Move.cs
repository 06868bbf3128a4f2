using Ternalis;

namespace Workshop.Play;

/// <summary>What a hand does next: it taps an object or uses a prop; neither is waiting.</summary>
/// <param name="Seconds">That it takes to look, think and move.</param>
internal sealed record Move(float Seconds = 0, Sight? Tap = null, PropType Prop = PropType.None);
