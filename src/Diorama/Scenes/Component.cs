/*
 * Runs the life of a component through hooks that subclasses override. Attach binds it to a node,
 * Arrive calls OnAdded and lets it be switched on, and Refresh compares the conditions for being
 * on with IsOn and calls OnEnabled or OnDisabled on a change. Tick, TickFixed and TickLate run the
 * frame hooks, and Die ends it for good. An exception in a hook is logged and doesn't reach the
 * caller.
 */
namespace Diorama.Scenes;

/// <summary>Behaviour or appearance of a node.</summary>
public abstract class Component : IAlive
{
    private Node? _node;
    private bool _enabled = true;
    private bool _hasArrived;
    private bool _isReady;
    private bool _isDying;
    private CancellationTokenSource? _lifetime;

    // Stays set after the removal.
    public Node Node => _node ?? throw new InvalidOperationException($"{GetType().Name} has not been added to a node yet.");

    public bool IsAlive { get; private set; }

    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            Refresh();
        }
    }

    public CancellationToken Lifetime // cancelled when the component is removed
    {
        get
        {
            _lifetime ??= new CancellationTokenSource();
            // A removed component gives out a token that is already cancelled, but one not yet
            // added does not.
            if (_node != null && !IsAlive)
                _lifetime.Cancel();
            return _lifetime.Token;
        }
    }

    internal bool IsOn { get; private set; } // between OnEnabled and OnDisabled
    internal bool HasStarted { get; private set; }

    public void Remove()
    {
        if (!IsAlive || _node == null)
            return;
        _node.Forget(this);
        Die();
    }

    protected virtual void OnAdded() { } // in a layout file: after the whole tree has been built
    protected virtual void OnEnabled() { }
    protected virtual void OnStart() { } // once, right before the first OnFrame
    protected virtual void OnFixedStep() { } // before each physics step
    protected virtual void OnFrame(float delta) { }
    protected virtual void OnLateFrame(float delta) { } // after tweens and waits
    protected virtual void OnDisabled() { }
    protected virtual void OnRemoved() { }

    internal bool Attach(Node node)
    {
        // The node is never cleared, so a component can be attached only once, even after its
        // removal.
        if (_node != null)
            return false;
        _node = node;
        IsAlive = true;
        return true;
    }

    internal void Arrive()
    {
        if (!IsAlive)
            return;
        _hasArrived = true;
        Call(static component => component.OnAdded());
        // Set after OnAdded, so that setting Enabled to false in that hook prevents OnEnabled
        // altogether.
        _isReady = true;
        Refresh();
    }

    internal void Refresh()
    {
        var on = _isReady && IsAlive && !_isDying && _enabled && _node!.IsActiveInTree;
        if (on == IsOn)
            return;
        // Stored before the hook runs, so a nested Refresh, as when OnEnabled sets Enabled to
        // false, sees the new state and calls OnDisabled once.
        IsOn = on;
        if (on)
            Call(static component => component.OnEnabled());
        else
            Call(static component => component.OnDisabled());
    }

    internal void TickFixed() => Call(static component => component.OnFixedStep());

    internal void Tick(float delta)
    {
        if (!HasStarted)
        {
            HasStarted = true;
            Call(static component => component.OnStart());
            // OnStart may have disabled or removed the component.
            if (!IsOn)
                return;
        }
        try
        {
            OnFrame(delta);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    internal void TickLate(float delta)
    {
        try
        {
            OnLateFrame(delta);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    internal void Die()
    {
        if (!IsAlive || _isDying)
            return;
        // Keeps the hooks below from starting a second Die or switching the component on again,
        // while IsAlive stays true for them.
        _isDying = true;
        if (IsOn)
        {
            IsOn = false;
            Call(static component => component.OnDisabled());
        }
        // Without Arrive there was no OnAdded to match.
        if (_hasArrived)
            Call(static component => component.OnRemoved());
        IsAlive = false;
        if (_lifetime != null)
            Guard.Run(_lifetime.Cancel);
    }

    private void Call(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
