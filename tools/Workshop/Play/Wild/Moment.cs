namespace Workshop.Play.Wild;

/// <summary>The player's progress at the end of a frame, and the rewards taken in it.</summary>
internal sealed record Moment(Progress Progress, IReadOnlyList<string> Claimed);
