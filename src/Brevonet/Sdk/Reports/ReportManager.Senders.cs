/*
 * Hands events to the device's native code by method name, so the names and the argument order
 * must match what the device expects. The overloads with plain strings send without any check;
 * ReportEvent, OnEvenToOnlyOnce and ReportGameTimes check isUseOldReport before they call them.
 * The overloads with a record check isUseNewReport themselves, then turn the record into a key and
 * JSON, log it and send it.
 */
using Brevonet;
using VyrSDK.NewReport.JsonProperties;

namespace VyrSDK;

// Sends the events. The device itself remembers which one-time events have been sent.
public sealed partial class ReportManager
{
    private static readonly NativeCalls Native = new(null);
    private static readonly NativeCalls Noted = new(LogTAG.Report);

    public void OnEventHomeApp() => Noted.Tell("onEventHomeApp");

    internal void OnEvent(string event_id, string label) => Native.Tell("onEvent", event_id, label);
    internal void OnEvent(string event_id, string label, int n) => Native.Tell("onEvent", event_id, label, n);
    internal void OnEventDuration(string event_id, int ms) => Native.Tell("onEventDuration", event_id, ms);
    internal void OnEventDuration(string event_id, string label, int ms) => Native.Tell("onEventDuration", event_id, label, ms);
    internal void OnEventOnlyOnce(string event_id, string label) => Native.Tell("onEventOnlyOnce", event_id, label);
    internal void OnEventOnlyOnce(string event_id, string label, int n) => Native.Tell("onEventOnlyOnce", event_id, label, n);

    internal void TrackVideoStatic(int type) => Native.Tell("trackVideoStatic", type);
    internal void OnNewEvent(string eventId) => Native.Tell("onNewEvent", eventId);
    internal void OnNewEvent(string eventId, string jsonProperties) => Native.Tell("onNewEvent", eventId, jsonProperties);
    internal void OnNewEventOnlyOnce(string eventId) => Native.Tell("onNewEventOnlyOnce", eventId);
    internal void OnNewEventOnlyOnce(string eventId, string jsonProperties) => Native.Tell("onNewEventOnlyOnce", eventId, jsonProperties);

    internal void OnNewEvent(NewReportJsonProperties record)
    {
        if (!isUseNewReport)
            return;
        // The record becomes text before anything is sent, so the caller may refill the shared
        // instance as soon as this returns.
        var (name, properties) = (record.GetEventKey(), record.ToJson());
        Note("上报：OnNewEvent:key[<b>", name, "</b>]", properties);
        OnNewEvent(name, properties);
    }

    internal void OnNewEventOnlyOnce(NewReportJsonProperties record)
    {
        if (!isUseNewReport)
            return;
        var (name, properties) = (record.GetEventKey(), record.ToJson());
        Note("上报：OnNewEventOnlyOnce:key[<b>", name, "</b>]", properties);
        OnNewEventOnlyOnce(name, properties);
    }

    /// <summary>
    /// Takes the text in pieces, so that the message is only put together, and Secrets.Hide only
    /// runs, when the report log is written.
    /// </summary>
    private static void Note(string start, string name, string end, string properties)
    {
        if (CLog.IsWritten(LogTAG.Report))
            CLog.ReportLog($"{start}{name}{end}--JsonProperties[{Secrets.Hide(properties)}]");
    }
}
