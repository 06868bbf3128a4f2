/*
 * Takes a DownloadTask from Start to Done or Error and leaves the transfer to a helper, whose
 * events lead back here once Initialize has subscribed to them. Start claims and opens the partial
 * file, OnUpdateBytes fills it, and OnComplete checks it and moves it into place. A timeout, an
 * error event or a failed step ends in Fail. Task stays set after both outcomes until Reset is
 * called.
 */
using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>Downloads one file at a time to "….download", which is renamed when it is complete and has been checked.</summary>
public sealed class DownloadAgent : ITaskAgent<DownloadTask>, IDisposable
{
    // Files that are being written, so that two downloads can't write to the same one.
    private static readonly PerSession<HashSet<string>> Targets = new(static () => []);

    private readonly IDownloadAgentHelper _worker;
    private Stream? _file;
    /// <summary>
    /// The path this agent has claimed in Targets, or null if it holds no claim.
    /// </summary>
    private string? _target;
    /// <summary>
    /// Bytes written since the last flush.
    /// </summary>
    private int _waitFlushSize;
    private int _downloaded;
    /// <summary>
    /// Counts the bytes written to the file, while _downloaded follows the lengths that the helper
    /// reports.
    /// </summary>
    private int _saved;

    public DownloadAgent(IDownloadAgentHelper? worker) => _worker = worker ?? throw new BrevonetException("Download agent helper is invalid.");

    public Action<DownloadAgent>? DownloadAgentStart { get; set; }
    public Action<DownloadAgent, int>? DownloadAgentUpdate { get; set; }
    public Action<DownloadAgent, int>? DownloadAgentSuccess { get; set; }
    public Action<DownloadAgent, string>? DownloadAgentFailure { get; set; }

    public float FreeWaitTimes { get; set; }
    public DownloadTask? Task { get; private set; }
    public float WaitTime { get; private set; } // seconds of real time since the download began

    public float StartLength => 0; // downloads are never resumed

    public float DownloadedLength => _downloaded;
    public float SavedLength => _saved;
    public int CurrentLength => _downloaded;

    public void Initialize()
    {
        _worker.DownloadAgentHelperUpdateBytes += OnUpdateBytes;
        _worker.DownloadAgentHelperUpdateLength += OnUpdateLength;
        _worker.DownloadAgentHelperComplete += OnComplete;
        _worker.DownloadAgentHelperError += OnError;
    }

    public StartTaskStatus Start(DownloadTask? task)
    {
        if (task is null)
            throw new BrevonetException("Task is invalid.");
        // Add returns false if another agent is writing to this file. The task is then left
        // untouched and can be started later.
        if (!Targets.Value.Add(PartOf(task)))
            return StartTaskStatus.HasToWait;
        (Task, _target) = (task, PartOf(task));
        task.Status = DownloadTaskStatus.Doing;
        try
        {
            // Opened before the helper starts, because OnUpdateBytes ignores bytes while there is
            // no file.
            _file = Files.Begin(PartOf(task));
            (_downloaded, _saved) = (0, 0);
            DownloadAgentStart?.Invoke(this);
            _worker.Download(task.DownloadUri, task.UserData);
            return StartTaskStatus.CanResume;
        }
        catch (Exception error)
        {
            CLog.DownloadLog($"exception={error}");
            // Also closes the file and gives the path back, so a failed start doesn't block later
            // downloads to it.
            Fail(false, error.Message);
            return StartTaskStatus.UnknownError;
        }
    }

    public void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (Task is not { Status: DownloadTaskStatus.Doing } task)
            return;
        WaitTime += realElapseSeconds;
        // Arriving data doesn't restart the clock, so the timeout covers the whole download: with
        // 30 seconds, one that is still receiving after 30 seconds fails.
        if (WaitTime < task.Timeout)
            return;
        CLog.DownloadLog($"任务超时了={WaitTime}");
        Fail(false, "Timeout");
    }

    /// <summary>
    /// Makes the agent ready for another task. It doesn't change the old task's status or tell the
    /// listeners, and the partial file stays on the disk.
    /// </summary>
    public void Reset()
    {
        CloseFile();
        Task = null;
        (_waitFlushSize, WaitTime, _downloaded, _saved) = (0, 0, 0, 0);
    }

    public void Shutdown()
    {
        // Closes the file and gives up the claim before the helper is shut down.
        Reset();
        _worker.Shutdown();
        _worker.DownloadAgentHelperUpdateBytes -= OnUpdateBytes;
        _worker.DownloadAgentHelperUpdateLength -= OnUpdateLength;
        _worker.DownloadAgentHelperComplete -= OnComplete;
        _worker.DownloadAgentHelperError -= OnError;
    }

    /// <summary>
    /// Closes the file alone; the claim on its path is given back in CloseFile.
    /// </summary>
    public void Dispose()
    {
        _file?.Dispose();
        _file = null;
    }

    /// <summary>
    /// Relative paths start at the user's folder. The full path is also the entry in Targets, so
    /// "a/../b" and "b" count as the same file.
    /// </summary>
    private static string PartOf(DownloadTask task) => Path.GetFullPath(task.DownloadPath, Folders.User) + ".download";

    private void OnUpdateBytes(object? sender, DownloadAgentHelperUpdateBytesEventArgs args)
    {
        // Bytes that arrive after the download has ended are dropped here.
        if (Task is not { } task || _file is not { } file)
            return;
        try
        {
            file.Write(args.GetBytes(), args.Offset, args.Length);
            _saved += args.Length;
            _waitFlushSize += args.Length;
            // With a FlushSize of 1000 and blocks of 400 bytes, the third block brings the count
            // to 1200, which causes a flush and starts again from 0.
            if (_waitFlushSize < task.FlushSize)
                return;
            file.Flush();
            _waitFlushSize = 0;
        }
        catch (IOException error)
        {
            // What has arrived would keep the disk full, and the player's progress couldn't be saved.
            Fail(true, error.Message);
        }
    }

    private void OnUpdateLength(object? sender, DownloadAgentHelperUpdateLengthEventArgs args)
    {
        _downloaded += args.DeltaLength;
        DownloadAgentUpdate?.Invoke(this, args.DeltaLength);
    }

    private void OnComplete(object? sender, DownloadAgentHelperCompleteEventArgs args)
    {
        if (Task is not { } task || _file is not { } file)
            return;
        (WaitTime, _downloaded) = (0, args.Length);
        // A different count means that some bytes weren't written, or that the helper reported
        // another length.
        if (_saved != args.Length)
        {
            Fail(false, "Internal download error.");
            return;
        }

        // Checked while it is open, because a virus scanner may lock or remove a closed file.
        file.Position = 0;
        // A task without a check gives null here, which counts as right. The checksum is read from
        // the current position, hence the rewind.
        var isRight = task.Check?.Accepts(file) != false;
        CloseFile();
        if (!isRight)
            Fail(true, "The file isn't what it should be.");
        else if (!Files.Take(PartOf(task), task.DownloadPath))
            Fail(false, "The file can't be put in its place.");
        else
        {
            End(task, DownloadTaskStatus.Done);
            DownloadAgentSuccess?.Invoke(this, CurrentLength);
        }
    }

    private void OnError(object? sender, DownloadAgentHelperErrorEventArgs args) => Fail(args.DeleteDownloading, args.ErrorMessage);

    private void Fail(bool isUseless, string error)
    {
        CloseFile();
        if (Task is not { } task)
            return;
        // Comes after CloseFile, so that the file isn't deleted while this agent still has it
        // open.
        if (isUseless)
            Files.Delete(PartOf(task));
        End(task, DownloadTaskStatus.Error);
        DownloadAgentFailure?.Invoke(this, error);
    }

    // Called before the listeners, because an exception in a listener must not block the agent.
    private static void End(DownloadTask task, DownloadTaskStatus status)
    {
        task.Status = status;
        task.Done = true;
    }

    /// <summary>
    /// May be called repeatedly: with the file closed and the claim given back, just the helper is
    /// reset again.
    /// </summary>
    private void CloseFile()
    {
        _worker.Reset();
        Dispose();
        // Given back only once, because another agent may have taken it by the time this one is reset.
        if (_target is not null)
            Targets.Value.Remove(_target);
        _target = null;
    }
}
