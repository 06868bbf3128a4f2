using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>An object in the scene, with a position, a parent, children and components.</summary>
public partial class Node : IAlive
{
    private readonly Session _session = Session.Current;

    // Both arrays are replaced instead of modified, so that the tree may change during a loop over them.
    private Node[] _children = [];
    private Component[] _components = [];

    private Node? _parent;
    private string _name;
    private bool _active = true;
    private bool _isDying;
    private CancellationTokenSource? _lifetime;

    // Without a parent, it goes below the scene, or below the layer UIMain if it is a UI node.
    public Node(string name = "", Node? parent = null)
    {
        _name = name;
        IsAlive = true;
        parent ??= DefaultParent;
        if (parent == null)
        {
            IsActiveInTree = true;
            return;
        }
        if (!parent.IsAlive || parent._isDying)
        {
            Log.WarnOnce($"Node '{name}' was made below '{parent.Name}', which has been destroyed.");
            IsAlive = false;
            return;
        }
        Layer = parent.Layer;
        Attach(parent);
    }

    public event Action? Destroyed; // after the last callback of the components

    public string Name { get => _name; set => _name = value ?? ""; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; } // 0 to 31; cameras, ray casts and collisions filter by it
    public bool IsAlive { get; private set; }

    public bool Active
    {
        get => _active;
        set
        {
            if (value == _active || !IsAlive)
                return;
            _active = value;
            RefreshActivity();
            _parent?.OnChildrenChanged();
        }
    }

    public bool IsActiveInTree { get; private set; }

    public Node? Parent => _parent;

    public IReadOnlyList<Node> Children => _children; // a snapshot: the tree may change while you loop over it

    public int Index // among its siblings; the last one is on top
    {
        get => _parent == null ? 0 : Array.IndexOf(_parent._children, this);
        set
        {
            if (_parent == null || value == Index)
                return;
            var siblings = _parent._children.Where(child => child != this).ToList();
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            _parent.SetChildren([.. siblings]);
        }
    }

    internal Realm Realm { get; private protected set; } // inherited from the root, which sets it before it has children
    internal ReadOnlySpan<Node> ChildSpan => _children; // faster than Children
    internal LayoutScope? Scope { get; set; } // the instance of a layout that it belongs to; null if made by code
    internal LayoutElement? Source { get; set; } // the element that it was built from

    internal CancellationToken Lifetime // cancelled when the node is destroyed
    {
        get
        {
            _lifetime ??= new CancellationTokenSource();
            if (!IsAlive)
                _lifetime.Cancel();
            return _lifetime.Token;
        }
    }

    private protected virtual Node? DefaultParent => _session.Scenes.Scene; // called by the constructor; null for roots

    // A root can't be destroyed or moved by the game.
    private bool IsRoot => _parent == null && IsAlive;

    public void SetParent(Node? parent, bool keepWorld = false)
    {
        parent ??= DefaultParent;
        if (parent == _parent || parent == null)
            return;
        if (IsRoot || !IsAlive || _isDying || !parent.IsAlive || parent._isDying)
        {
            Log.WarnOnce($"'{Name}' cannot be put below '{parent.Name}': one of them is destroyed or a root.");
            return;
        }
        for (var above = parent; above != null; above = above._parent)
            if (above == this)
                throw new ArgumentException($"'{Name}' cannot be put below '{parent.Name}', which is a part of it.", nameof(parent));

        var (position, rotation, scale) = keepWorld ? (Position, Rotation, WorldScale) : default;
        Detach();
        Attach(parent);
        if (keepWorld)
            PutAt(position, rotation, scale);
    }

    public void SetLayerDeep(int layer)
    {
        Layer = layer;
        foreach (var child in _children)
            child.SetLayerDeep(layer);
    }

    public T Add<T>(T component) where T : Component
    {
        if (!IsAlive || _isDying)
            Log.WarnOnce($"{component.GetType().Name} was added to '{Name}', which has been destroyed.");
        else if (!component.Attach(this))
            Log.WarnOnce($"{component.GetType().Name} was added to '{Name}', but belongs to '{component.Node.Name}'.");
        else
        {
            _components = [.. _components, component];
            _session.Scenes.Components.Add(component);
        }
        return component;
    }

    /// <summary>Builds a new copy from the layout file, without later changes.</summary>
    public Node Duplicate(Node? parent = null, bool active = true)
    {
        var scope = Scope ?? throw new InvalidOperationException($"'{Name}' was made by code and has no layout to be duplicated from.");
        return scope.Duplicate(this, parent ?? _parent, active);
    }

    public void Destroy()
    {
        if (IsRoot)
            Log.WarnOnce($"'{Name}' is a root and cannot be destroyed.");
        else
            Die();
    }

    public void DestroyAfter(float seconds) => _session.Waits.Call(seconds, Realm == Realm.System ? TimeKind.Always : TimeKind.Game, Destroy);

    public void DestroyChildren()
    {
        foreach (var child in _children)
            child.Destroy();
    }

    public StateSet? State(string name) => Scope?.State(name);

    public Transition? Transition(string name) => Scope?.Transition(name);

    public IReadOnlyList<Transition> Transitions => Scope?.Transitions ?? [];

    internal IReadOnlyList<Component> Components => _components;

    internal static IDisposable HoldHooks() => Session.Current.Scenes.Components.Hold();

    private protected virtual void OnParentChanged() { } // also called by the constructor
    private protected virtual void OnChildrenChanged() { } // added, removed, moved, or switched on or off

    internal void Die() // even a root
    {
        if (!IsAlive || _isDying)
            return;
        _isDying = true;
        foreach (var child in _children)
            child.Die();
        foreach (var component in _components)
            component.Die();
        _session.Scenes.Components.HasDead |= _components.Length > 0;
        FixPose();
        IsAlive = false;
        Detach();
        if (_lifetime != null)
            Guard.Run(_lifetime.Cancel);
        Guard.Raise(Destroyed);
    }

    internal void Forget(Component component)
    {
        _components = Array.FindAll(_components, other => other != component);
        _session.Scenes.Components.HasDead = true;
    }

    private void Attach(Node parent)
    {
        _parent = parent;
        parent.SetChildren([.. parent._children, this]);
        TakeRealm(parent.Realm);
        MarkStale();
        RefreshActivity();
        OnParentChanged();
    }

    private void Detach()
    {
        if (_parent == null)
            return;
        var former = _parent;
        _parent = null;
        var index = Array.IndexOf(former._children, this);
        var rest = new Node[former._children.Length - 1];
        Array.Copy(former._children, rest, index);
        Array.Copy(former._children, index + 1, rest, index, rest.Length - index);
        former.SetChildren(rest);
    }

    private void SetChildren(Node[] children)
    {
        _children = children;
        OnChildrenChanged();
    }

    private void TakeRealm(Realm realm)
    {
        if (Realm == realm)
            return;
        Realm = realm;
        foreach (var child in _children)
            child.TakeRealm(realm);
    }

    private void RefreshActivity()
    {
        var active = _active && (_parent?.IsActiveInTree ?? IsAlive);
        if (active == IsActiveInTree)
            return;
        IsActiveInTree = active;
        foreach (var component in _components)
            component.Refresh();
        foreach (var child in _children)
            child.RefreshActivity();
    }
}
