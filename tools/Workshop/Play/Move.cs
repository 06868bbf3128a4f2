namespace Workshop.Play;

/// <summary>The next action of a hand. Without taps it has found nothing and only waits.</summary>
/// <param name="Seconds">Time to look, think and move.</param>
/// <param name="Taps">In order, with the points that are really hit.</param>
internal sealed record Move(float Seconds, IReadOnlyList<Sight> Taps);
