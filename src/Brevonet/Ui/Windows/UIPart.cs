namespace Brevonet;

/// <summary>Base of windows and their parts: listens to messages until it is disposed, and holds the opening arguments.</summary>
public abstract class UIPart
{
    private readonly CancellationTokenSource _end = new();

    /// <summary>Cancelled when the window or part is disposed, even if it was never loaded.</summary>
    public CancellationToken Lifetime => _end.Token;

    protected object?[] args { get; private protected set; } = [];

    /// <summary>The opening argument at that index; the default value if it is missing.</summary>
    protected T? GetArg<T>(int index) => index >= 0 && index < args.Length && args[index] is { } value ? (T)value : default;

    /// <summary>The first opening argument of that type.</summary>
    protected T? GetArg<T>() => args.OfType<T>().FirstOrDefault();

    /// <summary>Listens to a message until this object is disposed.</summary>
    protected void Listen(Message message, Action handler) => message.ListenUntil(_end.Token, handler);

    /// <inheritdoc cref="Listen(Message, Action)"/>
    protected void Listen<T>(Message<T> message, Action<T> handler) => message.ListenUntil(_end.Token, handler);

    /// <summary>Calls back every second until this object is disposed.</summary>
    /// <param name="useTimeScale">True: not while the game is paused.</param>
    protected void EverySecond(Action action, bool useTimeScale = false)
    {
        var timers = GameFrameEntry.GetModule<TimeModule>();
        var id = timers.AddEngineEverySecondTimer(useTimeScale, action);
        _end.Token.Register(() => timers.RemoveEngineTimer(id));
    }

    private protected void EndListening() => _end.Cancel();
}
