/*
 * Turns the game's analytics calls into entries of an EventFile, each with the name of the call,
 * the name of the event and its details. Several calls are registered twice, with and without an
 * optional parameter. The calls for once-only events ask IsFirst before they write.
 */
using System.Text.Json.Nodes;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Analytics;

/// <summary>Writes the game's analytics to a local file. Nothing is sent.</summary>
internal static class AnalyticsAnswers
{
    public static void Add(EventFile events)
    {
        Answer("onEvent", (string event_id, string label) => events.Add("onEvent", event_id, ("label", label)));
        Answer("onEvent", (string event_id, string label, int n) => events.Add("onEvent", event_id, ("label", label), ("count", n)));
        Answer("onEventDuration", (string event_id, int ms) => events.Add("onEventDuration", event_id, ("ms", ms)));
        Answer("onEventDuration", (string event_id, string label, int ms) => events.Add("onEventDuration", event_id, ("label", label), ("ms", ms)));
        // Without a number the count is written as 1, whereas onEvent leaves it out.
        Answer("onEventOnlyOnce", (string event_id, string label) => AddOnce(events, event_id, label, 1));
        Answer("onEventOnlyOnce", (string event_id, string label, int n) => AddOnce(events, event_id, label, n));
        Answer("onNewEvent", (string eventId) => events.Add("onNewEvent", eventId));
        Answer("onNewEvent", (string eventId, string jsonProperties) => events.Add("onNewEvent", eventId, ("properties", Parse(jsonProperties))));
        Answer("onNewEventOnlyOnce", (string eventId) =>
        {
            // IsFirst also marks the event as reported, so ask it only when the entry follows at
            // once.
            if (events.IsFirst(eventId))
                events.Add("onNewEventOnlyOnce", eventId);
        });
        Answer("onNewEventOnlyOnce", (string eventId, string jsonProperties) =>
        {
            // Both overloads use the bare event id as the key, so whichever reports an id first
            // silences the other.
            if (events.IsFirst(eventId))
                events.Add("onNewEventOnlyOnce", eventId, ("properties", Parse(jsonProperties)));
        });
        Answer("trackVideoStatic", (int type) => events.Add("trackVideoStatic", $"{type}"));
        Answer("onEventHomeApp", () => events.Add("onEventHomeApp", ""));
        Answer("setUserProperty", (string jsonString, bool isSaveToLocal) => events.Add("setUserProperty", "", ("properties", Parse(jsonString))));
    }

    private static void AddOnce(EventFile events, string name, string label, int count)
    {
        // Name and label form the key together: "level" with label "1" and "level" with label "2"
        // are each reported once.
        if (events.IsFirst($"{name} {label}"))
            events.Add("onEventOnlyOnce", name, ("label", label), ("count", count));
    }

    /// <summary>
    /// Null makes EventFile.Add leave the detail out. Text that isn't valid JSON throws.
    /// </summary>
    private static JsonNode? Parse(string properties) => properties.Length == 0 ? null : JsonNode.Parse(properties);
}
