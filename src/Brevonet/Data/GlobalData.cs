/*
 * Gives the game one static access point to its global values. The stored properties keep no copy:
 * each read or write goes straight to UserDataPrefs under the property's key. The flags live in
 * one Flags object, and a few read-only properties are worked out from the SDK and AppSetting on
 * each call. CheckNewDay connects the two sides: it compares the SDK's day with the stored one and
 * announces a difference.
 */
using Diorama;
using VyrSDK;

namespace Brevonet;

/// <summary>Global values: some are stored in <see cref="UserDataPrefs"/>, others are flags that last until the program ends.</summary>
public static class GlobalData
{
    private static readonly PerSession<Flags> Now = new(() => new Flags());

    public static string LoginUserID // empty before the first login; only digits, because it names a folder
    {
        get => UserDataPrefs.GetString(UserDataKey.LoginUserID);
        set
        {
            // Reported before the write, because LoginUserID still reads the old id from the
            // preferences here. Assigning the same id again is reported too.
            ReportManager.Instance.ReportLoginUserIDChange(LoginUserID, value);
            UserDataPrefs.SetString(UserDataKey.LoginUserID, value);
        }
    }

    public static int IsSynLocalData // 1: the offline progress on this device belongs to an account
    {
        // Stored under the same key as the user id: each key has a text and a number.
        get => UserDataPrefs.GetInt(UserDataKey.LoginUserID);
        set => UserDataPrefs.SetInt(UserDataKey.LoginUserID, value);
    }

    /// <summary>
    /// The day that CheckNewDay saw last. Writing it elsewhere changes when the next new day is
    /// announced.
    /// </summary>
    public static int Day { get => UserDataPrefs.GetInt(UserDataKey.Day); set => UserDataPrefs.SetInt(UserDataKey.Day, value); }

    public static int IsFirstStart { get => UserDataPrefs.GetInt(UserDataKey.FirstStart); set => UserDataPrefs.SetInt(UserDataKey.FirstStart, value); }

    /// <summary>
    /// The default of 1 applies until a volume is stored, so a new player doesn't start with
    /// silence.
    /// </summary>
    public static float MusicGameVolume { get => UserDataPrefs.GetFloat(UserDataKey.MusicGameVolume, 1); set => UserDataPrefs.SetFloat(UserDataKey.MusicGameVolume, value); }

    public static float SoundGameVolume { get => UserDataPrefs.GetFloat(UserDataKey.SoundGameVolume, 1); set => UserDataPrefs.SetFloat(UserDataKey.SoundGameVolume, value); }

    /// <summary>
    /// Has its own key, so changing MusicGameVolume leaves this value alone, and it outlasts a
    /// restart.
    /// </summary>
    internal static float MusicBeforeSilence { get => UserDataPrefs.GetFloat(UserDataKey.MusicBeforeSilence, 1); set => UserDataPrefs.SetFloat(UserDataKey.MusicBeforeSilence, value); }
    internal static float SoundBeforeSilence { get => UserDataPrefs.GetFloat(UserDataKey.SoundBeforeSilence, 1); set => UserDataPrefs.SetFloat(UserDataKey.SoundBeforeSilence, value); }

    public static int Vibration { get => UserDataPrefs.GetInt(UserDataKey.Vibration); set => UserDataPrefs.SetInt(UserDataKey.Vibration, value); }

    public static int CommonGold { get => UserDataPrefs.GetInt(UserDataKey.CommonGold); set => UserDataPrefs.SetInt(UserDataKey.CommonGold, value); }

    /// <summary>
    /// Read-only here; SetIsShowEvaluate writes it.
    /// </summary>
    public static int IsShowEvaluate => UserDataPrefs.GetInt(UserDataKey.IsShowEvaluate);

    /// <summary>
    /// The default of -1 means that no day is stored. 0 could not serve for that, because
    /// InstallDay can be 0.
    /// </summary>
    public static int LastShowEvaluateUIDay { get => UserDataPrefs.GetInt(UserDataKey.LastShowEvaluateUIDay, -1); set => UserDataPrefs.SetInt(UserDataKey.LastShowEvaluateUIDay, value); }

    public static int ShowEvaluateUICount { get => UserDataPrefs.GetInt(UserDataKey.ShowEvaluateUICount); set => UserDataPrefs.SetInt(UserDataKey.ShowEvaluateUICount, value); }

    public static int ClickUserProtocol { get => UserDataPrefs.GetInt(UserDataKey.ClickUserProtocol); set => UserDataPrefs.SetInt(UserDataKey.ClickUserProtocol, value); }

    public static string IDFATouchtime { get => UserDataPrefs.GetString(UserDataKey.IDFA_Touchtime); set => UserDataPrefs.SetString(UserDataKey.IDFA_Touchtime, value); }

    public static string NoticeTouchtime { get => UserDataPrefs.GetString(UserDataKey.Notice_Touchtime); set => UserDataPrefs.SetString(UserDataKey.Notice_Touchtime, value); }

    public static int NoticeCount { get => UserDataPrefs.GetInt(UserDataKey.NoticeCount); set => UserDataPrefs.SetInt(UserDataKey.NoticeCount, value); }

    public static int IDFAIsOpen { get => UserDataPrefs.GetInt(UserDataKey.IDFAIsOpen); set => UserDataPrefs.SetInt(UserDataKey.IDFAIsOpen, value); }

    public static int IDFAReceiveAward { get => UserDataPrefs.GetInt(UserDataKey.IDFAReceiveAward); set => UserDataPrefs.SetInt(UserDataKey.IDFAReceiveAward, value); }

    public static string MineGameMainGame { get => UserDataPrefs.GetString(UserDataKey.MineGameMainGame); set => UserDataPrefs.SetString(UserDataKey.MineGameMainGame, value); }

    public static string MineAppName { get => Now.Value.AppName; set => Now.Value.AppName = value; } // "-1": none
    public static int EngineType { get => Now.Value.EngineType; set => Now.Value.EngineType = value; } // set by StartOtherEngineGame
    public static string GameName { get => Now.Value.GameName; set => Now.Value.GameName = value; } // set by StartOtherEngineGame

    public static ELangType appDefaultLangType { get => Now.Value.DefaultLanguage; set => Now.Value.DefaultLanguage = value; }

    public static LocalELangLibrary localELangLibrary { get => Now.Value.Languages; set => Now.Value.Languages = value; }

    public static bool IsLookVideo { get => Now.Value.IsLookVideo; set => Now.Value.IsLookVideo = value; } // a rewarded video is playing
    /// <summary>
    /// The setter stores the value in any build, but a release version reads false, so a test
    /// switch left on has no effect there. HideVideo works the same way.
    /// </summary>
    public static bool JumpVideo { get => !IsReleaseVersion && Now.Value.JumpVideo; set => Now.Value.JumpVideo = value; } // skips videos
    public static bool HideVideo { get => !IsReleaseVersion && Now.Value.HideVideo; set => Now.Value.HideVideo = value; } // hides video buttons

    public static bool UseGameCollectionNetVersion { get => Now.Value.UseCollectionVersion; set => Now.Value.UseCollectionVersion = value; }

    /// <summary>
    /// Asks the SDK on each read and doesn't take HideVideo into account.
    /// </summary>
    public static bool ActiveVideoBtn => SDKExtension.IsOpen(SDKOpenFunction.AdsVideo);

    /// <summary>
    /// Without the SDK the day stays 0, so CheckNewDay announces at most the step from a stored day
    /// back to 0.
    /// </summary>
    public static int InstallDay => AppSetting.IsIgnoreSDK ? 0 : SDKToolManager.Instance.GetDaysByFirstLaunch();

    /// <summary>
    /// A version package counts as a release without asking the SDK. Otherwise the SDK must be
    /// present and not in debug mode; if it is absent, the result is false and the test switches
    /// work. The order of the tests also keeps SDKToolManager untouched until the SDK is known to
    /// be there.
    /// </summary>
    public static bool IsReleaseVersion => AppSetting.IsVersionPackage || (VyrSDKManager.Instance.IsInstance && !SDKToolManager.Instance.IsDebugVer);

    public static bool IsGamePause => GameFrameEntry.IsPauseGame;

    public static void SetIsShowEvaluate(int value) => UserDataPrefs.SetInt(UserDataKey.IsShowEvaluate, value);

    public static void PauseGame(bool pause) => GameFrameEntry.PauseGame(pause, setTimeScale: true);

    /// <summary>
    /// Sends at most one message per call, however many days have passed: going from day 4 to day 9
    /// sends (9, 4) once, so a listener that counts days must use the difference. A second call on
    /// the same day does nothing.
    /// </summary>
    public static void CheckNewDay()
    {
        var previous = Day;
        var today = InstallDay;
        // A date that was set back also counts as new.
        if (today == previous)
            return;

        // Stored before the message goes out, so a listener that reads Day gets the new one, and
        // one that calls CheckNewDay again doesn't start a second round.
        Day = today;
        MsgDispatcher.SendMessage(GlobalEventType.GameEnterNewDay, today, previous);
    }

    /// <summary>
    /// The initial values here are what the properties return until something sets them; none of
    /// them is written to the preferences.
    /// </summary>
    private sealed class Flags
    {
        public string AppName = "-1";
        public int EngineType;
        public string GameName = "";
        public ELangType DefaultLanguage = ELangType.ZH_CN;
        public LocalELangLibrary Languages = LocalELangLibrary.ZH_CN;
        public bool IsLookVideo;
        public bool JumpVideo;
        public bool HideVideo;
        public bool UseCollectionVersion;
    }
}
