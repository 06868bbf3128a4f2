using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Net;
using Diorama.Sounds;
using Diorama.Storage;
using Diorama.Ui;

namespace Diorama;

/// <summary>Everything that lives as long as one run of the game. The static faces (App, Physics, Audio …) work on the current one.</summary>
internal sealed class Session(AppOptions options) : IDisposable
{
    private static Session? _current;

    public static Session Current => _current ?? throw new InvalidOperationException("App.Start has not been called, or its session has ended.");
    public static bool IsRunning => _current != null;

    public AppOptions Options { get; } = options;
    public UserFolder Storage { get; } = new(options);

    /// <summary>To be saved when the focus goes and after the listeners of <see cref="App.Quitting"/>.</summary>
    public PrefsFile Preferences { get; } = new();

    public AssetStore Assets { get; } = new(options);
    public WebClient Web { get; } = new();
    public Mixer Sounds { get; } = new();
    public World Bodies { get; } = new();
    public ParticleSystem Particles { get; } = new();
    public UiTree Ui { get; } = new();

    /// <summary>Null when headless.</summary>
    public Renderer? Renderer { get; init; }

    public void Enter() => _current = this;

    public void Dispose() => _current = null;
}
