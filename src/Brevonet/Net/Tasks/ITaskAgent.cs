namespace Brevonet;

/// <summary>Processes one task at a time.</summary>
public interface ITaskAgent<T> where T : TaskBase
{
    /// <summary>Seconds of game time without a task.</summary>
    float FreeWaitTimes { get; set; }

    /// <summary>Null while the agent is free.</summary>
    T? Task { get; }

    void Initialize();
    StartTaskStatus Start(T task);
    void Update(float elapseSeconds, float realElapseSeconds);

    /// <summary>Drops the current task and its data.</summary>
    void Reset();

    void Shutdown();
}
