namespace Brevonet;

/// <summary>Work that a <see cref="TaskPool{T}"/> gives to one of its agents.</summary>
public abstract class TaskBase
{
    /// <summary>Gets the kind of event, as the task's manager numbers them, and its arguments, which are cleared afterwards.</summary>
    public delegate void ResultHandler(int kind, BrevonetEventArgs args);

    /// <summary>From 1; 0 once it is cleared.</summary>
    public int SerialId { get; private set; }

    /// <summary>Higher ones run earlier.</summary>
    public int Priority { get; set; }

    /// <summary>It has ended, well or not.</summary>
    public bool Done { get; set; }

    public ResultHandler? ResultCallBack { get; private set; }

    public virtual string Description => "";

    public virtual void Clear()
    {
        (SerialId, Priority, Done) = (0, 0, false);
        ResultCallBack = null;
    }

    protected void Begin(int serialId, int priority, ResultHandler? resultCallBack) =>
        (SerialId, Priority, ResultCallBack) = (serialId, priority, resultCallBack);
}
