using Diorama.Scenes;

namespace Brevonet;

public sealed class Message(string id)
{
    public string Id => id;

    public void Send() => MsgDispatcher.SendMessage(id);

    /// <summary>Listens until the game ends. Windows and components have their own <c>Listen</c>, which stops when they are removed.</summary>
    public void Listen(Action handler) => ListenUntil(CancellationToken.None, handler);

    public void ListenUntil(CancellationToken end, Action handler) => Listening.Start(id, _ => handler(), end);
}

/// <summary>A message with typed content: each member of a positional record is sent as an argument, any other type as the only one.</summary>
public sealed class Message<T>(string id)
{
    public string Id => id;

    public void Send(T content)
    {
        if (MsgDispatcher.HasEventListener(id))
            MsgDispatcher.SendMessage(id, Arguments<T>.Pack(content));
    }

    public void Listen(Action<T> handler) => ListenUntil(CancellationToken.None, handler);

    public void ListenUntil(CancellationToken end, Action<T> handler) => Listening.Start(id, args => handler(Arguments<T>.Unpack(args)), end);
}

public static class Listening
{
    public static void Listen(this Component component, Message message, Action handler) => message.ListenUntil(component.Lifetime, handler);

    public static void Listen<T>(this Component component, Message<T> message, Action<T> handler) => message.ListenUntil(component.Lifetime, handler);

    internal static void Start(string id, MsgDispatcher.EventHandler handler, CancellationToken end)
    {
        if (end.IsCancellationRequested)
            return;
        MsgDispatcher.AddEventListener(id, HearUntilTheEnd);
        end.Register(() => MsgDispatcher.RemoveEventListener(id, HearUntilTheEnd));

        // The message may already be on its way when its listener is removed.
        void HearUntilTheEnd(object[] args)
        {
            if (!end.IsCancellationRequested)
                handler(args);
        }
    }
}
