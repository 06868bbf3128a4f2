namespace Workshop.Checks;

/// <param name="Place">File and line.</param>
internal sealed record Finding(string Place, string Text);
