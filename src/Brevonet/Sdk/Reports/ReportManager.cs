/*
 * Decides which of the two kinds of events are sent, hands out their records and connects the
 * manager to the game's frames and global events. An event with properties takes its record from
 * GetNewReportJsonData, is filled by the caller and goes to OnNewEvent; a flat one goes through
 * ReportEvent, OnEvenToOnlyOnce or ReportGameTimes, which return silently when old reports are
 * off. OnAdded registers the listeners, OnFrame drives the timers, and OnRemoved takes the
 * listeners away.
 */
using Brevonet;
using Diorama;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK;

/// <summary>Reports events to analytics: flat ones with a label, and events with properties. Errors never reach the game.</summary>
public sealed partial class ReportManager : SDKManager<ReportManager>
{
    /// <summary>
    /// Both kinds are sent unless the game chooses one.
    /// </summary>
    private static readonly PerSession<UseReportType> Ways = new(() => UseReportType.ALL);

    private readonly Dictionary<Type, NewReportJsonProperties> _records = [];

    public static UseReportType useReportType { get => Ways.Value; set => Ways.Value = value; }

    public bool isUseOldReport => useReportType is UseReportType.OldReport or UseReportType.ALL;
    public bool isUseNewReport => useReportType is UseReportType.NewReport or UseReportType.ALL;

    private static string Game => AppSetting.MineGameName;
    private static string Mode => AppSetting.mineGameModelName;

    /// <summary>All reports of an event share one instance, unless <paramref name="IsNew"/> asks for a separate one.</summary>
    public T GetNewReportJsonData<T>(bool ClearProperties = true, bool IsNew = false) where T : NewReportJsonProperties, new()
    {
        // The stored record is handed out again and again, so a caller must fill and send it
        // before the same type is requested once more. A record made for IsNew below isn't stored
        // and leaves the shared one as it is.
        if (!_records.TryGetValue(typeof(T), out var record))
            _records.Add(typeof(T), record = new T());
        else if (IsNew)
            record = new T();

        record.game_name = Game;
        if (ClearProperties)
            record.ClearProperties();
        return (T)record;
    }

    public void NewReportCustomize<T>(T JsonData) where T : NewReportJsonProperties => OnNewEvent(JsonData);

    public void ReportAttEvent<T>(T JsonData) where T : AttributionReportBaseData
    {
        // An attribution event must carry att = true. If the caller forgot it, its own object is
        // corrected with a warning, and the event is still sent.
        if (!JsonData.att)
        {
            JsonData.att = true;
            CLog.Warning($"归因上报[{JsonData.GetEventKey()}],att属性设置错误");
        }
        var (name, properties) = (JsonData.GetEventKey(), JsonData.ToJson());
        Note("归因上报：key[", name, "]", properties);
        // This overload takes strings and doesn't check isUseNewReport, so attribution events are
        // also sent when only old reports are chosen.
        OnNewEvent(name, properties);
    }

    public void ReportEvent(string key, string label, int count = 0)
    {
        if (!isUseOldReport)
            return;
        // Zero stands for no count and selects the event without a number.
        if (count == 0)
            OnEvent(key, label);
        else
            OnEvent(key, label, count);
    }

    public void OnEvenToOnlyOnce(string event_id, string label) => OnEvenToOnlyOnce(event_id, label, 1); // the device remembers it

    public void OnEvenToOnlyOnce(string event_id, string label, int n)
    {
        if (!isUseOldReport)
            return;
        if (CLog.IsWritten(LogTAG.Report))
            CLog.ReportLog($"上报：OnEvenToOnlyOnce:key[<b>{event_id}</b>]--label[{label}]--count[{n}]");
        OnEventOnlyOnce(event_id, label, n);
    }

    /// <summary>Must be called again after all listeners were removed.</summary>
    public void InitReportManager()
    {
        Listen(GlobalEventType.MineGameExitLogic, MineGameExitLogic);
        Listen(GlobalEventType.GameFocus, GameFocus);
        Listen(GlobalEventType.NewGamePause, GamePause);
    }

    protected override void OnAdded() => InitReportManager();

    /// <summary>
    /// Mirrors InitReportManager: a listener added there must be removed here too, or the
    /// dispatcher would go on calling a removed manager.
    /// </summary>
    protected override void OnRemoved()
    {
        MsgDispatcher.RemoveEventListener(GlobalEventType.MineGameExitLogic, MineGameExitLogic);
        MsgDispatcher.RemoveEventListener(GlobalEventType.GameFocus, GameFocus);
        MsgDispatcher.RemoveEventListener(GlobalEventType.NewGamePause, GamePause);
    }

    protected override void OnFrame(float delta)
    {
        // The two timers return at once while stopped or paused, so no check is needed here.
        _gameTimer.Update();
        _modeTimer.Update();
        _level.Update();
    }

    internal void ReportGameTimes(string key, int ms, string label)
    {
        if (!isUseOldReport)
            return;
        // An empty label, such as a mode name that isn't set, selects the event without a label.
        if (label.Length == 0)
            OnEventDuration(key, ms);
        else
            OnEventDuration(key, label, ms);
    }
}
