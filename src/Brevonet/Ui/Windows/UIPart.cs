namespace Brevonet;

/// <summary>Base of windows and their parts: listens to messages until it is disposed, and holds the opening arguments.</summary>
public abstract class UIPart
{
    private readonly CancellationTokenSource _end = new();

    public CancellationToken Lifetime => _end.Token; // cancelled at the end, even if nothing was ever loaded

    protected object?[] args { get; private protected set => field = value ?? []; } = []; // callers without arguments may pass null

    protected T? GetArg<T>(int index) => index >= 0 && index < args.Length && args[index] is { } value ? (T)value : default;

    protected T? GetArg<T>() => args.OfType<T>().FirstOrDefault();

    protected void Listen(Message message, Action handler) => message.ListenUntil(_end.Token, handler);

    protected void Listen<T>(Message<T> message, Action<T> handler) => message.ListenUntil(_end.Token, handler);

    protected void EverySecond(Action action, bool useTimeScale = false)
    {
        var timers = GameFrameEntry.GetModule<TimeModule>();
        var id = timers.AddEngineEverySecondTimer(useTimeScale, action);
        _end.Token.Register(() => timers.RemoveEngineTimer(id));
    }

    private protected void EndListening() => _end.Cancel();
}
