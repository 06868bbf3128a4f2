namespace Brevonet;

/// <summary>A task that <see cref="TaskPool{T}"/> assigns to one of its agents.</summary>
public abstract class TaskBase
{
    public delegate void ResultHandler(int kind, BrevonetEventArgs args); // the manager defines the kinds; the arguments are cleared afterwards

    public int SerialId { get; private set; } // from 1; 0 after the task is cleared
    public int Priority { get; set; } // higher ones start earlier
    public bool Done { get; set; } // successfully or not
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
