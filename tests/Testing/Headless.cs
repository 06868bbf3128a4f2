using Diorama;

namespace Testing;

/// <summary>Starts the real program loop without window, GPU and sound. Time passes only in <see cref="App.Step"/> and <see cref="App.Advance"/>.</summary>
public static class Headless
{
    public static HeadlessSession Start(Action? boot = null, string? dataFolder = null, ulong seed = 1, string contentFolder = "") =>
        Start(new AppOptions { Name = "test", Host = HostKind.Headless, ContentFolder = contentFolder, DataFolder = dataFolder, Seed = seed }, boot);

    public static HeadlessSession Start(AppOptions options, Action? boot = null) => new(App.Start(options, boot ?? (() => { })));
}
