#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Drawing;

public sealed class Particles : Component
{
    public void Play() { }
    public void Stop() { }
    public bool IsPlaying { get; } = default!;
    public float Length { get; } = default!;
    public bool PlayOnStart { get; set; } = default!;
    internal ParticleSpec Spec { get; set; } = new();
}
