namespace VyrSDK;

/// <summary>
/// The SDK of another platform that hosts the game. A build for it derives from this class and sets the object as <see cref="VyrSDKManager.OtherPlatformSdk"/>;
/// all service calls then go to its methods with the same names. Methods that are not overridden do nothing.
/// </summary>
public abstract partial class ISDK
{
    /// <summary>Stores a file in the host, for games without a folder.</summary>
    public virtual void WebGlSetStringSync(string key, string value) { }
    public virtual string WebGlGetStringSync(string key, string defaultValue) => defaultValue;

    public virtual void CleanAllFileCache() { }
    public virtual void AppQuit() { }
}
