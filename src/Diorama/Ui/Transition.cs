#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Ui;

public sealed class Transition
{
    public string Name { get; } = default!;
    public float Length { get; } = default!;
    public bool IsPlaying { get; } = default!;
    public void Play(Action? done = null) { }
    public void Stop() { }
}
