namespace Brevonet;

/// <summary>Base of request events. The arguments are cleared after the callback.</summary>
public abstract class WebRequestBaseEventArgs : BrevonetEventArgs
{
    public int SerialId { get; private set; }
    public string WebRequestUri { get; private set; } = "";
    public object? UserData { get; private set; }

    public override void Clear() => (SerialId, WebRequestUri, UserData) = (0, "", null);

    private protected void Fill(int serialId, string uri, object? userData) => (SerialId, WebRequestUri, UserData) = (serialId, uri, userData);
}

public sealed class WebRequestStartEventArgs : WebRequestBaseEventArgs
{
    public static WebRequestStartEventArgs Create(int serialId, string uri, object? userData)
    {
        var args = new WebRequestStartEventArgs();
        args.Fill(serialId, uri, userData);
        return args;
    }
}

public sealed class WebRequestSuccessEventArgs : WebRequestBaseEventArgs
{
    private byte[] _bytes = [];

    public static WebRequestSuccessEventArgs Create(int serialId, string uri, byte[] bytes, object? userData)
    {
        var args = new WebRequestSuccessEventArgs { _bytes = bytes };
        args.Fill(serialId, uri, userData);
        return args;
    }

    public byte[] GetWebResponseBytes() => _bytes;

    public override void Clear()
    {
        base.Clear();
        _bytes = [];
    }
}

public sealed class WebRequestFailureEventArgs : WebRequestBaseEventArgs
{
    public string ErrorMessage { get; private set; } = "";

    public static WebRequestFailureEventArgs Create(int serialId, string uri, string errorMessage, object? userData)
    {
        var args = new WebRequestFailureEventArgs { ErrorMessage = errorMessage };
        args.Fill(serialId, uri, userData);
        return args;
    }

    public override void Clear()
    {
        base.Clear();
        ErrorMessage = "";
    }
}
