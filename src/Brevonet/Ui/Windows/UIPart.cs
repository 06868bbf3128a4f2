namespace Brevonet;

/// <summary>What windows of all kinds and their pieces share: messages that they hear until their end, and the arguments of their opening.</summary>
public abstract class UIPart
{
    private readonly CancellationTokenSource _end = new();

    /// <summary>Ends with the window or the piece, also when it never got its elements.</summary>
    public CancellationToken Lifetime => _end.Token;

    /// <summary>What a window was opened with.</summary>
    protected object?[] args { get; private protected set; } = [];

    /// <summary>The opening argument at that place; 0, false or null when there is none.</summary>
    protected T? GetArg<T>(int index) => index >= 0 && index < args.Length && args[index] is { } value ? (T)value : default;

    /// <summary>The first opening argument of that type.</summary>
    protected T? GetArg<T>() => args.OfType<T>().FirstOrDefault();

    /// <summary>Hears of a message until the end, and of none that is still under way then.</summary>
    protected void Listen(Message message, Action handler) => message.ListenUntil(_end.Token, handler);

    /// <inheritdoc cref="Listen(Message, Action)"/>
    protected void Listen<T>(Message<T> message, Action<T> handler) => message.ListenUntil(_end.Token, handler);

    private protected void EndListening() => _end.Cancel();
}
