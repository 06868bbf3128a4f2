namespace Workshop.Play;

/// <summary>A game to play. Equal values give equal results.</summary>
/// <param name="Hand">Name of the playing style.</param>
internal sealed record Game(int Level, string Hand, int Seed);
