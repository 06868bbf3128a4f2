namespace Workshop.Play;

/// <summary>The next action of a hand. Without taps it has found nothing and only waits.</summary>
internal sealed record Move(float Seconds, IReadOnlyList<Sight> Taps); // the taps are in order, with the points that are really hit
