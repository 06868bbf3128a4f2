namespace Brevonet;

public interface ITaskAgent<T> where T : TaskBase
{
    float FreeWaitTimes { get; set; } // seconds of game time without a task
    T? Task { get; }

    void Initialize();
    StartTaskStatus Start(T task);
    void Update(float elapseSeconds, float realElapseSeconds);

    void Reset(); // drops the current task and its data
    void Shutdown();
}
