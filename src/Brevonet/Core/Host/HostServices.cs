using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>
/// What the framework's core asks of the device's services. The SDK bridge derives from it and puts itself into <see cref="Current"/>;
/// until then the answers are those of a development build without services.
/// </summary>
public class HostServices
{
    private static readonly PerSession<HostServices> Instance = new(() => new HostServices());

    public static HostServices Current
    {
        get => Instance.Value;
        set => Instance.Value = value;
    }

    /// <summary>Counted from the first launch, which is day 0.</summary>
    public virtual int DaysSinceFirstLaunch => 0;

    public virtual bool IsDebugVersion => true;

    /// <summary>Whether a release build may write its log.</summary>
    public virtual bool IsLogAllowed => false;

    public virtual bool IsVideoOpen => false;

    /// <summary>The device belongs to mainland China.</summary>
    public virtual bool IsChineseRegion => false;

    public virtual void InitSDK() { }

    public virtual void SetAdsGameName(string name) { }

    /// <summary>The home window has been shown <paramref name="visits"/> times since the program started <paramref name="seconds"/> ago.</summary>
    public virtual void EnterHome(int visits, float seconds) { }

    /// <summary>The game has ended; the next one declares anew what it wants to ask the player for.</summary>
    public virtual void ForgetRequests() { }

    /// <summary>Progress could not be written. Comes at most every three seconds.</summary>
    public virtual void ShowSaveError() { }

    /// <summary>A text that the device keeps by a key, beside the game's files.</summary>
    public virtual string ReadKeptText(string key) => Prefs.Get(key, "");

    public virtual void KeepText(string key, string text) => Prefs.Set(key, text);

    public virtual void ReportClientError(int id, string message) { }

    public virtual void ReportSaveUserData(string info) { }

    public virtual void ReportLoginUserIDChange(string previous, string next) { }

    public virtual void ReportLogOpen() { }
}
