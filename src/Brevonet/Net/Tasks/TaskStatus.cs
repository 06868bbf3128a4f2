namespace Brevonet;

public enum TaskStatus : byte
{
    Todo,
    Doing,
    Done,
}
