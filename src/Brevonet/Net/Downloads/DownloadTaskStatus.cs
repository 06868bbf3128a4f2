namespace Brevonet;

public enum DownloadTaskStatus : byte
{
    Todo,
    Doing,
    Done,
    Error,
}
