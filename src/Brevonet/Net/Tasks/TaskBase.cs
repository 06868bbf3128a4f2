namespace Brevonet;

/// <summary>A task that <see cref="TaskPool{T}"/> assigns to one of its agents.</summary>
public abstract class TaskBase
{
    /// <summary>Receives the type of event, as defined by the task's manager, and its arguments, which are cleared afterwards.</summary>
    public delegate void ResultHandler(int kind, BrevonetEventArgs args);

    /// <summary>Counted from 1; 0 after the task is cleared.</summary>
    public int SerialId { get; private set; }

    /// <summary>Tasks with a higher priority start earlier.</summary>
    public int Priority { get; set; }

    /// <summary>True when the task has ended, successfully or not.</summary>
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
