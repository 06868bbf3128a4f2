using Diorama;

namespace Brevonet;

/// <summary>
/// Sends messages between independent parts. Listeners run immediately, in the order of subscribing; nested messages finish first.
/// An exception in a listener is logged and doesn't affect the others.
/// </summary>
public static class MsgDispatcher
{
    private static readonly PerSession<Dictionary<string, EventHandler>> Listeners = new(() => []);

    /// <summary>The array is empty for a message without arguments.</summary>
    public delegate void EventHandler(object[] args);

    public static void AddEventListener(string eventId, EventHandler handler)
    {
        var listeners = Listeners.Value;
        listeners[eventId] = listeners.TryGetValue(eventId, out var others) ? others + handler : handler;
    }

    public static void RemoveEventListener(string eventId, EventHandler handler)
    {
        var listeners = Listeners.Value;
        if (!listeners.TryGetValue(eventId, out var all))
            return;

        if (all - handler is { } others)
            listeners[eventId] = others;
        else
            listeners.Remove(eventId);
    }

    public static void SendMessage(string eventId, params object[] args)
    {
        if (!Listeners.Value.TryGetValue(eventId, out var all))
            return;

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

    /// <summary>Appends the message's id as the last argument, so that one listener can handle several messages.</summary>
    public static void SendMessageGetKey(string eventId, params object[] args)
    {
        if (HasEventListener(eventId))
            SendMessage(eventId, [.. args, eventId]);
    }

    public static bool HasEventListener(string eventId) => Listeners.Value.ContainsKey(eventId);

    public static void ClearEvent() => Listeners.Value = [];
}
