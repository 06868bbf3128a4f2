namespace Brevonet;

public readonly record struct TaskInfo(int SerialId, int Priority, TaskStatus Status, string Description);
