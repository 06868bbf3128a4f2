#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Motion;

public sealed class Timeline : Tween
{
    public Timeline Add(Tween part) => throw new NotImplementedException();
    public Timeline Join(Tween part) => throw new NotImplementedException();
    public Timeline At(float time, Tween part) => throw new NotImplementedException();
    public Timeline Call(Action call) => throw new NotImplementedException();
    public Timeline CallAt(float time, Action call) => throw new NotImplementedException();
    public Timeline Gap(float seconds) => throw new NotImplementedException();
    public float Length { get; } = default!;
}
