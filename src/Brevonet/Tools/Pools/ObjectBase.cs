using Diorama;

namespace Brevonet;

/// <summary>Something that a pool hands out and takes back.</summary>
public abstract class ObjectBase
{
    private int _hashCode;

    protected ObjectBase(string? name, object target, bool locked = false, int priority = 0)
    {
        Name = name ?? "";
        Target = target ?? throw new BrevonetException($"Target '{Name}' is invalid.");
        Locked = locked;
        Priority = priority;
        LastUseTime = Clock.Wall;
    }

    public string Name { get; }

    /// <summary>The pooled thing itself.</summary>
    public object Target { get; }

    /// <summary>Never thrown away.</summary>
    public bool Locked { get; internal set; }

    /// <summary>Lower ones are thrown away first.</summary>
    public int Priority { get; internal set; }

    /// <summary>The target's, unless another one is set.</summary>
    public virtual int HashCode
    {
        get => _hashCode == 0 ? _hashCode = Target.GetHashCode() : _hashCode;
        set => _hashCode = value;
    }

    public DateTimeOffset LastUseTime { get; internal set; }

    protected internal virtual void OnSpawn() { }

    protected internal virtual void OnUnspawn() { }

    /// <summary>The pool throws the object away for good.</summary>
    protected internal abstract void Release();
}
