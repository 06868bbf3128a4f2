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

    /// <summary>The node it was added to, even after its removal.</summary>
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

    /// <summary>Cancelled when the component is removed.</summary>
    public CancellationToken Lifetime
    {
        get
        {
            _lifetime ??= new CancellationTokenSource();
            if (_node != null && !IsAlive)
                _lifetime.Cancel();
            return _lifetime.Token;
        }
    }

    /// <summary>True between <see cref="OnEnabled"/> and <see cref="OnDisabled"/>.</summary>
    internal bool IsOn { get; private set; }

    internal bool HasStarted { get; private set; }

    public void Remove()
    {
        if (!IsAlive || _node == null)
            return;
        _node.Forget(this);
        Die();
    }

    /// <summary>Called by <see cref="Node.Add"/>. In a layout file: after the whole tree has been built.</summary>
    protected virtual void OnAdded() { }

    protected virtual void OnEnabled() { }

    /// <summary>Called once, right before the first <see cref="OnFrame"/>.</summary>
    protected virtual void OnStart() { }

    /// <summary>Called before each physics step.</summary>
    protected virtual void OnFixedStep() { }

    protected virtual void OnFrame(float delta) { }

    /// <summary>Called after tweens and waits.</summary>
    protected virtual void OnLateFrame(float delta) { }

    protected virtual void OnDisabled() { }

    protected virtual void OnRemoved() { }

    /// <returns>False if the component already belongs to a node.</returns>
    internal bool Attach(Node node)
    {
        if (_node != null)
            return false;
        _node = node;
        IsAlive = true;
        return true;
    }

    /// <summary>Calls <see cref="OnAdded"/>, and enables the component if its node is active.</summary>
    internal void Arrive()
    {
        if (!IsAlive)
            return;
        _hasArrived = true;
        Call(static component => component.OnAdded());
        _isReady = true;
        Refresh();
    }

    /// <summary>Enables or disables the component, depending on its own switch and its node.</summary>
    internal void Refresh()
    {
        var on = _isReady && IsAlive && !_isDying && _enabled && _node!.IsActiveInTree;
        if (on == IsOn)
            return;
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
        _isDying = true;
        if (IsOn)
        {
            IsOn = false;
            Call(static component => component.OnDisabled());
        }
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
