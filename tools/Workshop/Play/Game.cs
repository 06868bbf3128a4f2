namespace Workshop.Play;

internal sealed record Game(int Level, string Hand, int Seed); // equal values give equal results
