#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Sounds;

public sealed class Voice : IAlive
{
    public bool IsAlive { get; } = default!;
    public bool IsPlaying { get; } = default!;
    public bool IsPaused { get; set; } = default!;
    public float Volume { get; set; } = default!;
    public float Pitch { get; set; } = default!;
    public bool Loops { get; set; } = default!;
    public float Time { get; set; } = default!;
    public event Action? Ended;
    public void Stop() { }
}
