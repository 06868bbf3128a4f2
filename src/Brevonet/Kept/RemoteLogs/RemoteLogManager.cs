/*
 * Gathers log lines as entries and posts them as JSON batches, driven by OnFrame. Log.Written
 * fills _pendingEntries; TrySend starts at most one batch per SendInterval, and Send awaits the
 * reply. A batch that wasn't accepted is kept as finished text in _retryBatches and goes out again
 * before newer lines. If that queue overflows and no batch succeeds within the patience time,
 * sending stops.
 */
using System.Text;
using System.Text.Json;
using Diorama;
using Diorama.Net;
using Diorama.Scenes;
using VyrSDK;
using Batch = Brevonet.RemoteLogs.Message;

namespace Brevonet;

/// <summary>Sends the log to the developers, if the online parameter "RemoteLogAddress" is set. Personal data is masked.</summary>
public sealed class RemoteLogManager : Component
{
    private const string AddressParameter = "RemoteLogAddress";
    private const string CollectPath = "/api/logs/collect";
    private const int MostBatches = 20;
    private const float PatienceWithFailures = 30; // seconds

    /// <summary>
    /// Entries of batches already turned into text, reused to avoid new objects for each line.
    /// </summary>
    private readonly Queue<Batch.Data> _freeEntries = [];
    private readonly List<Batch.Data> _pendingEntries = [];
    private readonly Queue<string> _retryBatches = [];
    private readonly string _appVersion = AppInfoManager.Instance.GetVersionName() ?? "";
    private readonly string _packageName = AppInfoManager.Instance.GetPackageName() ?? "";
    private readonly string _deviceId = AppInfoManager.Instance.GetDeviceId() ?? "";
    private readonly string _address = AppInfoManager.Instance.GetOnlineConfigParams(AddressParameter) ?? "";

    private double _nextSendTime;
    private double _stopTime;
    /// <summary>
    /// Calls whose reply is still awaited.
    /// </summary>
    private int _inFlight;
    /// <summary>
    /// Stays true after a stop, so OnFrame doesn't switch the sending on again.
    /// </summary>
    private bool _wasActivated;
    private bool _isFailing;

    // True while this class writes to the log. These lines are not sent, because sending them would create new ones.
    private bool _isWriting;

    public static RemoteLogManager Instance => Lasting<RemoteLogManager>.Instance;

    public bool IsActive { get; private set; }

    public float SendInterval { get; set; } = 1; // seconds between two batches

    public void Init() { }

    protected override void OnAdded() => Log.Written += OnLogMessage;

    protected override void OnRemoved() => Log.Written -= OnLogMessage;

    protected override void OnFrame(float delta)
    {
        // Needs a device id and an https address. Lines written before this point are not
        // collected.
        if (!_wasActivated)
            _wasActivated = IsActive = _deviceId.Length > 0 && _address.StartsWith("https://", StringComparison.OrdinalIgnoreCase);
        if (!IsActive)
            return;
        TrySend();
        CheckStop();
    }

    private static string NameOf(LogKind kind) => kind == LogKind.Info ? "Log" : $"{kind}";

    private void OnLogMessage(LogEntry entry)
    {
        if (IsActive && !_isWriting && CLog.IsShowLog)
            AddLog($"Diorama:{NameOf(entry.Kind)}{entry.Text}{entry.Trace}\n");
    }

    private void AddLog(string text)
    {
        // A reused entry keeps its device, version and package, which are the same for each line;
        // only time and message are set anew.
        if (!_freeEntries.TryDequeue(out var entry))
            entry = new Batch.Data { dev_id = _deviceId, appver = _appVersion, pkg = _packageName };
        entry.time = $"{Clock.Wall.LocalDateTime:yyyy-MM-dd HH:mm:ss}";
        // Masked before it is stored, so neither the pending lines nor the retry batches hold the
        // unmasked text.
        entry.message = Secrets.Hide(text);
        _pendingEntries.Add(entry);
    }

    private void TrySend()
    {
        // Reached with 21 open calls; new lines go on collecting in _pendingEntries meanwhile.
        if (_inFlight > MostBatches)
        {
            Write(() => Log.Warn("远程日志：发送数据过多"));
            return;
        }
        if (Clock.Now < _nextSendTime)
            return;
        _nextSendTime = Clock.Now + SendInterval;
        // While a retry batch goes out, the new lines wait for a later turn.
        Send(_retryBatches.TryDequeue(out var batch) ? batch : BuildBatch()).Watch("remote log"); // also without new lines
    }

    private string BuildBatch()
    {
        using var message = new Batch();
        message.data.AddRange(_pendingEntries);
        // Must come before the entries are freed, because a reused entry gets another line's text.
        var text = Json.Instance.ToJson(message);
        foreach (var entry in _pendingEntries)
            _freeEntries.Enqueue(entry);
        _pendingEntries.Clear();
        return text;
    }

    private async Task Send(string batch)
    {
        _inFlight++;
        var request = new WebRequest(_address + CollectPath, "POST", Encoding.UTF8.GetBytes(batch)) { Headers = { ["Content-Type"] = "application/json" } };
        using var call = Web.Send(request);
        await call.Done;
        _inFlight--;
        // Arrival alone isn't enough: a reply with another code, a message or unreadable JSON
        // leads to Keep as well.
        if (call.Error is null && Read(call.Text) is { code: "0", msg: "" })
        {
            // One accepted batch cancels the pending stop.
            _isFailing = false;
            return;
        }
        if (call.Error is { } error)
            Write(() => Log.Error($"远程日志：发送失败Error:{error}"));
        Keep(batch);
    }

    private RemoteLogReply? Read(string text)
    {
        Write(() => Log.Info($"收到后台返回的结果：{text.Length}"));
        try
        {
            // An unreadable reply becomes null, which Send treats as not accepted.
            return RowReader.Read<RemoteLogReply>(text.AsMemory());
        }
        catch (JsonException error)
        {
            Write(() => Log.Error($"远程日志：解析回执错误：{error.Message}"));
            return null;
        }
    }

    /// <summary>
    /// Stores a batch for another try. With 20 already waiting, it is dropped and the countdown to
    /// the stop begins.
    /// </summary>
    private void Keep(string batch)
    {
        if (_retryBatches.Count < MostBatches)
        {
            _retryBatches.Enqueue(batch);
            return;
        }
        Write(() => Log.Error("远程日志：已经超过最大失败存储容量"));
        // Further drops don't move the deadline: if the first comes at 100 seconds, sending stops
        // after 130 unless a batch succeeds before.
        if (_isFailing)
            return;
        _isFailing = true;
        _stopTime = Clock.Now + PatienceWithFailures;
    }

    private void CheckStop()
    {
        if (!_isFailing || Clock.Now <= _stopTime)
            return;
        Write(() => Log.Warn("远程日志:发送消息失败次数过多，停止远程日志模块"));
        // Also ends the collecting, because OnLogMessage checks IsActive.
        IsActive = false;
    }

    /// <summary>
    /// Raises the flag around the write, so that OnLogMessage skips the line.
    /// </summary>
    private void Write(Action write)
    {
        _isWriting = true;
        write();
        _isWriting = false;
    }
}
