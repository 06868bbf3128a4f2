namespace Brevonet;

public interface IWebRequestAgentHelper
{
    event EventHandler<WebRequestAgentHelperCompleteEventArgs>? WebRequestAgentHelperComplete;
    event EventHandler<WebRequestAgentHelperErrorEventArgs>? WebRequestAgentHelperError;

    void Request(string uri, IReadOnlyDictionary<string, string>? headers);
    void Request(string uri, byte[] postData, IReadOnlyDictionary<string, string>? headers);
    void Reset();
    void Shutdown();
}
