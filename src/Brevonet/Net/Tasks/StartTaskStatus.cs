namespace Brevonet;

public enum StartTaskStatus : byte
{
    Done, // the task is already finished
    CanResume, // the task is running
    HasToWait, // the task stays in the queue
    UnknownError,
}
