namespace Diorama;

/// <summary>A value behind a static property, recreated in every session, so that tests in one process don't affect each other.</summary>
public sealed class PerSession<T>(Func<T> start)
{
    private static readonly object NoSession = new();

    private readonly Lock _renewing = new();
    private volatile object? _owner;
    private T _value = default!;

    public T Value
    {
        get
        {
            Renew();
            return _value;
        }
        set
        {
            Renew();
            _value = value;
        }
    }

    private void Renew()
    {
        var session = Session.CurrentOrNull ?? NoSession;
        if (ReferenceEquals(_owner, session))
            return;

        lock (_renewing)
        {
            if (ReferenceEquals(_owner, session))
                return;
            _value = start();
            _owner = session;
        }
    }
}
