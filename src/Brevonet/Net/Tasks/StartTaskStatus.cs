namespace Brevonet;

/// <summary>What an agent answers that is asked to start a task.</summary>
public enum StartTaskStatus : byte
{
    /// <summary>It is finished already.</summary>
    Done,

    /// <summary>It is under way.</summary>
    CanResume,

    /// <summary>It can't be taken now; it stays in the queue.</summary>
    HasToWait,

    UnknownError,
}
