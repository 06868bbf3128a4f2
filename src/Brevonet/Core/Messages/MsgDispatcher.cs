/*
 * Keeps one combined delegate per message id in a table for the session. Subscribing and
 * unsubscribing store a new delegate, so a send that is already running finishes with the
 * listeners it began with. Message and Message<T> put typed sending and timed listening on top of
 * this.
 */
using Diorama;

namespace Brevonet;

/// <summary>Sends messages between independent parts. Listeners run at once, in the order of subscribing; their exceptions are logged.</summary>
public static class MsgDispatcher
{
    private static readonly PerSession<Dictionary<string, EventHandler>> Listeners = new(() => []);

    public delegate void EventHandler(object[] args); // empty if the message has no arguments

    public static void AddEventListener(string eventId, EventHandler handler)
    {
        var listeners = Listeners.Value;
        // Adding the same handler twice makes it run twice, and each removal takes away one.
        listeners[eventId] = listeners.TryGetValue(eventId, out var others) ? others + handler : handler;
    }

    public static void RemoveEventListener(string eventId, EventHandler handler)
    {
        var listeners = Listeners.Value;
        if (!listeners.TryGetValue(eventId, out var all))
            return;

        // Removing the last handler gives null. The key must then go too, because HasEventListener
        // only looks for the key.
        if (all - handler is { } others)
            listeners[eventId] = others;
        else
            listeners.Remove(eventId);
    }

    public static void SendMessage(string eventId, params object[] args)
    {
        if (!Listeners.Value.TryGetValue(eventId, out var all))
            return;

        // Called one by one, because invoking the combined delegate would stop at the first
        // exception. The listeners share one args array.
        foreach (var handler in Delegate.EnumerateInvocationList(all))
        {
            try
            {
                handler(args);
            }
            catch (Exception error)
            {
                Log.Error(error, $"message '{eventId}'");
            }
        }
    }

    public static void SendMessageDirect(string eventId, params object[] args) => SendMessage(eventId, args);

    public static void SendMessageGetKey(string eventId, params object[] args)
    {
        if (HasEventListener(eventId))
            SendMessage(eventId, [.. args, eventId]); // the id lets one listener handle several messages
    }

    public static bool HasEventListener(string eventId) => Listeners.Value.ContainsKey(eventId);

    /// <summary>
    /// Later removals find no entry and simply return.
    /// </summary>
    public static void ClearEvent() => Listeners.Value = [];
}
