namespace VyrSDK;

/// <summary>The SDK of another platform, for <see cref="VyrSDKManager.OtherPlatformSdk"/>. Service calls go to the methods of the same name.</summary>
public abstract partial class ISDK
{
    public virtual void WebGlSetStringSync(string key, string value) { } // stores a file in the host, for games without a folder
    public virtual string WebGlGetStringSync(string key, string defaultValue) => defaultValue;

    public virtual void CleanAllFileCache() { }
    public virtual void AppQuit() { }
}
