namespace Workshop.Checks;

internal sealed record Finding(string Place, string Text); // the place is a file and line
