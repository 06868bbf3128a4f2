namespace VyrSDK;

/// <summary>
/// The SDK of another platform that hosts the game. A build for it derives from this and registers its object as <see cref="VyrSDKManager.OtherPlatformSdk"/>;
/// then all services are asked there, by the same names. What it doesn't override does nothing.
/// </summary>
public abstract partial class ISDK
{
    /// <summary>The host keeps the files of a game that has no folder.</summary>
    public virtual void WebGlSetStringSync(string key, string value) { }
    public virtual string WebGlGetStringSync(string key, string defaultValue) => defaultValue;

    public virtual void CleanAllFileCache() { }
    public virtual void AppQuit() { }
}
