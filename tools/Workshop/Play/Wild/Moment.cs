namespace Workshop.Play.Wild;

/// <summary>The end of a frame.</summary>
/// <param name="Progress">What the player had then.</param>
/// <param name="Claimed">What he got in the frame, see <see cref="Claims"/>.</param>
internal sealed record Moment(Progress Progress, IReadOnlyList<string> Claimed);
