#pragma warning disable // Signatures of the contract; the file is still to be filled.
using Diorama.Scenes;

namespace Diorama.Motion;

public class Tween : IAlive
{
    public bool IsAlive { get; } = default!;
    public bool IsPaused { get; set; } = default!;
    public Task<bool> Ended { get; } = default!;
    public Tween With(Ease ease) => throw new NotImplementedException();
    public Tween After(float delay) => throw new NotImplementedException();
    public Tween Repeat(int times, Loop loop = Loop.Restart) => throw new NotImplementedException();
    public Tween From() => throw new NotImplementedException();
    public Tween On(TimeKind time) => throw new NotImplementedException();
    public Tween OwnedBy(IAlive owner) => throw new NotImplementedException();
    public Tween Then(Action call) => throw new NotImplementedException();
    public Tween Each(Action<float> call) => throw new NotImplementedException();
    public void End(bool finish = false) { }
}
