using Diorama.Scenes;

namespace Brevonet;

public abstract class WebRequestAgentHelperBase : Component, IWebRequestAgentHelper
{
    public abstract event EventHandler<WebRequestAgentHelperCompleteEventArgs>? WebRequestAgentHelperComplete;
    public abstract event EventHandler<WebRequestAgentHelperErrorEventArgs>? WebRequestAgentHelperError;

    public abstract void Request(string uri, IReadOnlyDictionary<string, string>? headers);
    public abstract void Request(string uri, byte[] postData, IReadOnlyDictionary<string, string>? headers);
    public abstract void Reset();
    public abstract void Shutdown();

    // Kept when the scene changes.
    protected override void OnAdded() => Node.SetParent(Stage.Lasting);
}
