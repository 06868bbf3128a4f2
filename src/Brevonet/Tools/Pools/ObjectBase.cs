using Diorama;

namespace Brevonet;

/// <summary>Base of pooled objects.</summary>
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

    /// <summary>The pooled item itself.</summary>
    public object Target { get; }

    /// <summary>Prevents the pool from releasing the object.</summary>
    public bool Locked { get; internal set; }

    /// <summary>Objects with a lower priority are released first.</summary>
    public int Priority { get; internal set; }

    /// <summary>Defaults to the target's hash code.</summary>
    public virtual int HashCode
    {
        get => _hashCode == 0 ? _hashCode = Target.GetHashCode() : _hashCode;
        set => _hashCode = value;
    }

    public DateTimeOffset LastUseTime { get; internal set; }

    protected internal virtual void OnSpawn() { }

    protected internal virtual void OnUnspawn() { }

    /// <summary>Called when the pool releases the object permanently.</summary>
    protected internal abstract void Release();
}
