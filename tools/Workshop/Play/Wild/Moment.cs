namespace Workshop.Play.Wild;

/// <summary>The state at the end of a frame.</summary>
/// <param name="Progress">The player's progress.</param>
/// <param name="Claimed">Rewards taken in this frame, see <see cref="Claims"/>.</param>
internal sealed record Moment(Progress Progress, IReadOnlyList<string> Claimed);
