namespace Brevonet;

public enum WebRequestTaskStatus : byte
{
    Todo,
    Doing,
    Done,
    Error,
}
