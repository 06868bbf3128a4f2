namespace Workshop.Play;

/// <summary>What a hand does next. Without taps it has found nothing and only waits.</summary>
/// <param name="Seconds">That it takes to look, think and move.</param>
/// <param name="Taps">One after the other, with the points where they really go.</param>
internal sealed record Move(float Seconds, IReadOnlyList<Sight> Taps);
