namespace CommonGameModule.Debugger;

/// <summary>A window, and how it opens if it needs sample data.</summary>
public sealed record WindowSample(string Window, Action? Open = null);
