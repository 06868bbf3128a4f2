using Diorama;

namespace Brevonet;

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

    protected ObjectBase(object target) : this(null, target) { }

    public string Name { get; }

    public object Target { get; } // the pooled item itself
    public bool Locked { get; internal set; } // the pool must not release it
    public int Priority { get; internal set; } // the lowest are released first

    public virtual int HashCode
    {
        get => _hashCode == 0 ? _hashCode = Target.GetHashCode() : _hashCode;
        set => _hashCode = value;
    }

    public DateTimeOffset LastUseTime { get; internal set; }

    protected internal virtual void OnSpawn() { }

    protected internal virtual void OnUnspawn() { }

    protected internal abstract void Release(); // when the pool gives the object up
}
