namespace Brevonet;

public sealed class WebRequestAgentHelperCompleteEventArgs : BrevonetEventArgs
{
    private byte[] _bytes = [];

    public static WebRequestAgentHelperCompleteEventArgs Create(byte[] bytes) => new() { _bytes = bytes };

    public byte[] GetWebResponseBytes() => _bytes;

    public override void Clear() => _bytes = [];
}

public sealed class WebRequestAgentHelperErrorEventArgs : BrevonetEventArgs
{
    public string ErrorMessage { get; private set; } = "";

    public static WebRequestAgentHelperErrorEventArgs Create(string errorMessage) => new() { ErrorMessage = errorMessage };

    public override void Clear() => ErrorMessage = "";
}
