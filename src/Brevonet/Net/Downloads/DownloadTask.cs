/*
 * Describes one download: where from, where to, its limits and its caller's data. Create is the
 * only way to get one from outside, since the constructor is private, and it gives each task its
 * id before returning it.
 */
using Diorama;

namespace Brevonet;

public sealed class DownloadTask : TaskBase
{
    private static readonly PerSession<int> LastId = new(() => 0);

    private DownloadTask() { }

    public DownloadTaskStatus Status { get; set; }
    public string DownloadPath { get; private set; } = "";
    public string DownloadUri { get; private set; } = "";
    public int FlushSize { get; private set; } // bytes after which the file is flushed to disk
    public float Timeout { get; private set; } // seconds of real time for the whole download
    public object? UserData { get; private set; }
    public DownloadCheck? Check { get; private set; }
    public override string Description => DownloadPath;

    public static DownloadTask Create(string path, string uri, int priority, int flushSize, float timeout, object? userData, ResultHandler? resultCallBack,
        DownloadCheck? check = null)
    {
        var task = new DownloadTask { DownloadPath = path, DownloadUri = uri, FlushSize = flushSize, Timeout = timeout, UserData = userData, Check = check };
        // The count starts at 0 and is raised before use, so the first task of a session gets id 1
        // and the -1 of a failed lookup doesn't match it.
        task.Begin(++LastId.Value, priority, resultCallBack);
        return task;
    }

    public override void Clear()
    {
        // Besides resetting the values, clearing drops the references to the user data and the
        // check, so the task no longer keeps them alive.
        base.Clear();
        (Status, DownloadPath, DownloadUri, FlushSize, Timeout) = (DownloadTaskStatus.Todo, "", "", 0, 0);
        (UserData, Check) = (null, null);
    }
}
