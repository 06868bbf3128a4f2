#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;
using Diorama.Ui;

namespace Diorama.Scenes;

public class Node : IAlive
{
    public Node(string name = "", Node? parent = null) { }
    public string Name { get; set; } = default!;
    public string Tag { get; set; } = default!;
    public int Layer { get; set; } = default!;
    public bool IsAlive { get; } = default!;
    public event Action? Destroyed;
    public bool Active { get; set; } = default!;
    public bool IsActiveInTree { get; } = default!;
    public Node? Parent { get; } = default!;
    public IReadOnlyList<Node> Children { get; } = default!;
    public int Index { get; set; } = default!;
    public void SetParent(Node? parent, bool keepWorld = false) { }
    public void SetLayerDeep(int layer) { }
    public Node? Child(string path) => throw new NotImplementedException();
    public Node? Find(string name) => throw new NotImplementedException();
    public T? Named<T>(string name) where T : class => throw new NotImplementedException();
    public T? Get<T>() where T : class => throw new NotImplementedException();
    public T? GetAbove<T>() where T : class => throw new NotImplementedException();
    public T? First<T>() where T : class => throw new NotImplementedException();
    public IReadOnlyList<T> All<T>(bool inactive = false) where T : class => throw new NotImplementedException();
    public virtual Vector3 LocalPosition { get; set; } = default!;
    public Quaternion LocalRotation { get; set; } = default!;
    public Vector3 LocalAngles { get; set; } = default!;
    public Vector3 LocalScale { get; set; } = default!;
    public Vector3 Position { get; set; } = default!;
    public Quaternion Rotation { get; set; } = default!;
    public Vector3 Angles { get; set; } = default!;
    public Vector3 WorldScale { get; } = default!;
    public Vector3 ToWorld(Vector3 local) => throw new NotImplementedException();
    public Vector3 ToLocal(Vector3 world) => throw new NotImplementedException();
    public void Turn(Vector3 angles, bool aboutWorld = false) { }
    public T Add<T>(T component) where T : Component => throw new NotImplementedException();
    public Node Duplicate(Node? parent = null, bool active = true) => throw new NotImplementedException();
    public void Destroy() { }
    public void DestroyAfter(float seconds) { }
    public void DestroyChildren() { }
    public StateSet? State(string name) => throw new NotImplementedException();
    public Transition? Transition(string name) => throw new NotImplementedException();

    // What UI nodes and layouts need of every node.

    /// <summary>The layout instance this node comes from: <see cref="Named{T}"/>, <see cref="State"/>, <see cref="Transition"/> and <see cref="Duplicate"/> ask it. Null for nodes made by code.</summary>
    internal LayoutScope? Scope { get; set; }

    /// <summary>The parent when none is given. UI nodes: the layer UIMain; a root: null. Called by the constructor.</summary>
    private protected virtual Node? DefaultParent => Stage.Scene;

    /// <summary>From the node's measures to its parent's. UI nodes lay out first, so compose world values from this on every reading instead of caching them.</summary>
    internal virtual Matrix4x4 LocalMatrix => throw new NotImplementedException();

    /// <summary>The place, turn or scale was written.</summary>
    private protected virtual void OnMoved() { }

    /// <summary>The node has another parent, or none any more. Also called by the constructor.</summary>
    private protected virtual void OnParentChanged() { }

    /// <summary>A child came, went, changed its index or its <see cref="Active"/>.</summary>
    private protected virtual void OnChildrenChanged() { }

    /// <summary>From now on until the result is disposed of, the hooks of added components wait; then they run in order of adding. May be nested. Templates build under it.</summary>
    internal static IDisposable HoldHooks() => throw new NotImplementedException();
}
