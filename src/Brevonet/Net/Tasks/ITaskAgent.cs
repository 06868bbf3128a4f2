namespace Brevonet;

/// <summary>Works on one task at a time.</summary>
public interface ITaskAgent<T> where T : TaskBase
{
    /// <summary>Seconds of game time without a task.</summary>
    float FreeWaitTimes { get; set; }

    /// <summary>Null while it is free.</summary>
    T? Task { get; }

    void Initialize();
    StartTaskStatus Start(T task);
    void Update(float elapseSeconds, float realElapseSeconds);

    /// <summary>Drops the task and all that belongs to it.</summary>
    void Reset();

    void Shutdown();
}
