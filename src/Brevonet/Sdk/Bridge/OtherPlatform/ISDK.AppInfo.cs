/*
 * Answers questions about the app, the device and its region, with neutral defaults for a platform
 * to override. Texts default to an empty string rather than null, so callers can use them without
 * a null check, while numbers are 0 and flags false. Nothing is stored here, so a setter has no
 * effect on a later getter unless a platform overrides both.
 */
namespace VyrSDK;

public abstract partial class ISDK
{
    public virtual string GetPackageName() => "";
    public virtual string GetVersionName() => "";
    public virtual string GetInstallVersion() => "";
    public virtual bool IsInstallVersion() => default;
    public virtual bool IsFirstStartVer() => default;
    public virtual int GetStartNum() => default;
    public virtual long GetFirstInstallTime() => default;
    public virtual long GetAppLastLaunchTimeStatic() => default;
    public virtual long GetAppBuildTime() => default;
    public virtual string GetAppChannel() => "";
    public virtual int GetAppChannelId() => default;
    public virtual void SetAppChannelId(int channelId) { }
    public virtual string GetChannelInfoStatic() => "";
    /// <summary>
    /// 0 is a meaningful answer: the DesignMode row of OpenFunctions is open on 0, so a platform
    /// that leaves this alone reports the function as on.
    /// </summary>
    public virtual int GetDesignModeStatic() => default;
    public virtual string GetAnalyticsAppKey() => "";
    public virtual string GetOnlineConfigParams(string param) => "";
    public virtual string GetOnlineConfigParamsByAppVer(string param) => "";
    public virtual string GetAllOnlineConfigParamsStatic() => "";
    public virtual string GetDeviceId() => "";
    public virtual string GetUUID() => "";
    public virtual string GetPhoneInfo() => "";
    public virtual string GetLocalMacAddress() => "";
    public virtual string GetAndroidId() => "";
    public virtual string GetIMEI() => "";
    public virtual string GetIMSI() => "";
    public virtual int GetScreenWidth() => default;
    public virtual int GetScreenHeight() => default;
    public virtual int GetSDAvailableSizeStatic() => default;
    public virtual bool IsWifi() => default;
    /// <summary>
    /// SDKHostServices compares the language with 1 to detect the Chinese region, so the default 0
    /// counts as another region.
    /// </summary>
    public virtual int GetSystemLanguage() => default;
    public virtual int GetLocaleLanguageCode() => default;
    public virtual int GetLocaleCountryCode() => default;
    public virtual int GetPublishCountryCode() => default;
    public virtual int GetDeviceLocalStatic() => default;
    public virtual string GetOsCountryCode() => "";
    /// <summary>
    /// Returns nothing despite its name; an override has to deliver the code separately.
    /// </summary>
    public virtual void GetOnlineOsCountryCode() { }
    public virtual bool ShowMoreGameStatic() => default;
    /// <summary>
    /// The test of the PrivacyRecall row, whose tap runs OpenPrivacyRecallActStatic; override the
    /// two together.
    /// </summary>
    public virtual bool ShowPrivacyRecallStatic() => default;
    public virtual void OpenPrivacyRecallActStatic() { }
    public virtual void ShowPreferences() { }
    public virtual void JumpToAppSetting() { }
    public virtual void JumpToPermissionSettingStatic() { }
    public virtual string GetIDFA() => "";
    public virtual int GetATTrackStateStatic() => default;
    public virtual void ShowAllowedUserATTrackStatic() { }
    public virtual void SetGameId(int gameId) { }
}
