namespace Workshop.Play;

/// <summary>A game to play. The same one always ends the same way.</summary>
/// <param name="Hand">The name of the way to play it.</param>
internal sealed record Game(int Level, string Hand, int Seed);
