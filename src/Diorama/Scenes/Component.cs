#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Scenes;

public abstract class Component : IAlive
{
    public Node Node { get; } = default!;
    public bool IsAlive { get; } = default!;
    public bool Enabled { get; set; } = default!;
    public CancellationToken Lifetime { get; } = default!;
    public void Remove() { }
    protected virtual void OnAdded() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStart() { }
    protected virtual void OnFixedStep() { }
    protected virtual void OnFrame(float delta) { }
    protected virtual void OnLateFrame(float delta) { }
    protected virtual void OnDisabled() { }
    protected virtual void OnRemoved() { }
}
