namespace Brevonet;

/// <summary>An agent's answer when it is given a task.</summary>
public enum StartTaskStatus : byte
{
    /// <summary>The task is already finished.</summary>
    Done,

    /// <summary>The task is running.</summary>
    CanResume,

    /// <summary>The task can't start yet and stays in the queue.</summary>
    HasToWait,

    UnknownError,
}
