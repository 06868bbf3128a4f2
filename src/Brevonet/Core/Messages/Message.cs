using Diorama.Scenes;

namespace Brevonet;

/// <summary>A message of the <see cref="MsgDispatcher"/> that carries nothing but its name.</summary>
public sealed class Message(string id)
{
    public string Id => id;

    public void Send() => MsgDispatcher.SendMessage(id);

    /// <summary>Hears of it as long as the game runs. Windows and components have a <c>Listen</c> of their own, which ends with them.</summary>
    public void Listen(Action handler) => ListenUntil(CancellationToken.None, handler);

    public void ListenUntil(CancellationToken end, Action handler) => Listening.Start(id, _ => handler(), end);
}

/// <summary>
/// A message with typed content. A positional record travels as one argument for each of its members, anything else as the only argument, enums as numbers:
/// <code>
/// public readonly record struct PropChange(bool Added, int Id, int Count);
/// public static readonly Message&lt;PropChange&gt; Changed = new(GameEvent.PROP_CHANGE);
/// </code>
/// Senders of plain arguments may leave out the last ones; they arrive as the record's default values. An <c>object[]</c> travels as it is.
/// </summary>
public sealed class Message<T>(string id)
{
    public string Id => id;

    public void Send(T content)
    {
        if (MsgDispatcher.HasEventListener(id))
            MsgDispatcher.SendMessage(id, Arguments<T>.Pack(content));
    }

    /// <inheritdoc cref="Message.Listen"/>
    public void Listen(Action<T> handler) => ListenUntil(CancellationToken.None, handler);

    public void ListenUntil(CancellationToken end, Action<T> handler) => Listening.Start(id, args => handler(Arguments<T>.Unpack(args)), end);
}

public static class Listening
{
    /// <summary>Hears of a message until the component is removed.</summary>
    public static void Listen(this Component component, Message message, Action handler) => message.ListenUntil(component.Lifetime, handler);

    /// <inheritdoc cref="Listen"/>
    public static void Listen<T>(this Component component, Message<T> message, Action<T> handler) => message.ListenUntil(component.Lifetime, handler);

    internal static void Start(string id, MsgDispatcher.EventHandler handler, CancellationToken end)
    {
        if (end.IsCancellationRequested)
            return;
        MsgDispatcher.AddEventListener(id, HearUntilTheEnd);
        end.Register(() => MsgDispatcher.RemoveEventListener(id, HearUntilTheEnd));

        // A message that is under way when its listener ends would still reach it.
        void HearUntilTheEnd(object[] args)
        {
            if (!end.IsCancellationRequested)
                handler(args);
        }
    }
}
