/*
 * Collects the remaining device services, from dialogs, links and policies to sound effects,
 * notifications, QR codes and redeem codes, as defaults that do nothing. A platform overrides what
 * it supports. Many calls belong in groups, such as a test with the command it allows, or a setter
 * with its getter, and a platform should override such a group as a whole. Methods that return
 * void have no direct result, so any answer has to come back later.
 */
namespace VyrSDK;

public abstract partial class ISDK
{
    /// <summary>
    /// SDKHostServices reports a failed save through a toast, so the player sees no such notice on
    /// a platform where this stays empty.
    /// </summary>
    public virtual void ShowToast(string msg) { }
    public virtual void ShowExitDialog() { }
    public virtual void VibrateStatic(long milliseconds, int shakeLevel) { }
    public virtual void SetForbiddenBackPressStatic(bool forbidden) { }
    public virtual int GetKeyboardHeightStatic() => default;
    public virtual void CopyMsgToClipboard(string msg) { }
    public virtual string GetClipboardMsg() => "";
    public virtual bool IsShowMoreSettingStatic() => default;
    public virtual void StartSettingStatic(string pageTitle) { }
    public virtual void OpenUrl(string url) { }
    public virtual void GotoAppStore(string packageName) { }
    public virtual void OpenApp(int id) { }
    public virtual bool IsAppInstalled(int id) => default;
    public virtual bool CheckCanOpenAppStatic(string packageName, string appleUrl) => default;
    public virtual bool OpenJumpAppActionStatic(string packageName, string appleUrl) => default;
    public virtual void ShowUnionGameStatic(int gameType, string gameName) { }
    public virtual void GoUnionGameHomeStatic() { }
    public virtual int GetGameHomePageEngineStatic() => default;
    /// <summary>
    /// The test for the ShowOppoGameCenter function, with OpenOppoGameCenterStatic as its tap
    /// action.
    /// </summary>
    public virtual bool CanShowOppoGameCenterStatic() => default;
    public virtual void OpenOppoGameCenterStatic() { }
    /// <summary>
    /// One flag opens two functions, ShowPolicy and ShowUserProtocol. An override that returns true
    /// therefore needs both GotoPrivacyPolicyStatic and GotoTermsServiceStatic.
    /// </summary>
    public virtual bool IsShowPolicy() => default;
    public virtual void GotoTermsServiceStatic() { }
    public virtual void GotoPrivacyPolicyStatic() { }
    public virtual bool IsShowRealNameRegistration() => default;
    public virtual bool IsShowContactInformation() => default;
    /// <summary>
    /// Works the other way round from the flags: OpenFunctions opens ShowGameBanHao on 0, so the
    /// default is open and a platform has to return another number to close it.
    /// </summary>
    public virtual int GetGameBanHaoType() => default;
    public virtual void ShowGameBanHao() { }
    public virtual string GetShiLingTiShiStatic() => "";
    public virtual int GetAppInfoPageVersion() => default;
    public virtual int GetNetworkingStateStatic() => default;
    public virtual string GetNetworkTypeStatic() => "";
    public virtual int GetDurationTimeStatic() => default;
    /// <summary>
    /// SDKHostServices passes this on as the days since the first launch, so 0 reads as the first
    /// day.
    /// </summary>
    public virtual int GetDaysByFirstLaunch() => default;
    public virtual string GetPreviousVersion() => "";
    public virtual bool IsDebugVersion() => default;
    public virtual void SetAppDebugStatic(int debug) { }
    /// <summary>
    /// Returns 0 whatever SetAppDebugStatic was given, because the base keeps no debug state.
    /// </summary>
    public virtual int GetAppDebugStatic(int debugLevel) => default;
    public virtual bool IsAutoTestStatic() => default;
    /// <summary>
    /// Read by SDKHostServices as the permission to log; the default refuses it.
    /// </summary>
    public virtual bool IsSupportLogStatic() => default;
    public virtual bool OnlineResStatic() => default;
    public virtual bool IsCurrentVersionOnlineParam() => default;
    public virtual void SetUserProperty(string jsonString, bool isSaveToLocal) { }
    /// <summary>
    /// Stays empty after SetGlobeIntent unless a platform overrides both and stores the value.
    /// </summary>
    public virtual string GetGlobeIntent() => "";
    public virtual void SetGlobeIntent(string value) { }
    public virtual void EngineGameStart() { }
    public virtual long GetServerTimeStatic() => default;
    public virtual long GetServerTimeByServerTimeZoneStatic() => default;
    public virtual void DownloadGoogleAsset(string moduleName) { }
    /// <summary>
    /// An empty path means there is no asset to open, which is also the answer after
    /// DownloadGoogleAsset in the base.
    /// </summary>
    public virtual string GetGoogleAssetPath(string moduleName) => "";
    public virtual string GetOpenAppUserInfoStatic() => "";
    public virtual void PreloadEffect(string path) { }
    /// <summary>
    /// The returned number is the handle for PauseEffect, ResumeEffect and StopEffect, whereas
    /// PreloadEffect and UnloadEffect go by path. The base returns 0 for every sound, so an
    /// override has to supply ids that tell the sounds apart.
    /// </summary>
    public virtual int PlayEffect(string path, bool isLoop) => default;
    /// <summary>
    /// Separate from the shorter overload, which doesn't forward to it with neutral pitch, pan and
    /// gain.
    /// </summary>
    public virtual int PlayEffect(string path, bool isLoop, float pitch, float pan, float gain) => default;
    public virtual void PauseEffect(int soundId) { }
    public virtual void ResumeEffect(int soundId) { }
    public virtual void StopEffect(int soundId) { }
    public virtual void UnloadEffect(string path) { }
    public virtual void PauseAllEffects() { }
    public virtual void ResumeAllEffects() { }
    public virtual void StopAllEffects() { }
    /// <summary>
    /// Reports silence by default, even after SetEffectsVolume(1), since no volume is kept.
    /// </summary>
    public virtual float GetEffectsVolume() => default;
    public virtual void SetEffectsVolume(float volume) { }
    public virtual void SetAudioFocus(bool isAudioFocus) { }
    public virtual void End() { }
    public virtual void GameShowDelayNotify(string jsonStr) { }
    public virtual void GameClearLocalNotify(string notifyId) { }
    public virtual bool GameGetNotificationOpenState() => default;
    public virtual int IsAllowedUserNotificationStatic() => default;
    public virtual void ShowAllowedUserNotificationStatic() { }
    public virtual void CancelUserNotificationInfoStatic() { }
    public virtual void CreateUserNotificationInfoStatic(string title, string content, string dateStr, int type) { }
    public virtual void CreateBadgeNumberNotificationInfoStatic(string dateStr) { }
    /// <summary>
    /// The text result is available at once, unlike that of CreateQRcodeAsyncStatic, which takes
    /// the same arguments but returns nothing.
    /// </summary>
    public virtual string CreateQRcodeSyncStatic(string content, int widthPix, int heightPix, int padding) => "";
    public virtual void CreateQRcodeAsyncStatic(string content, int widthPix, int heightPix, int padding) { }
    /// <summary>
    /// The default is empty text, not the content passed in, so it can't be taken as the checked
    /// content.
    /// </summary>
    public virtual string CheckSensitiveWord(string content) => "";
    public virtual void CheckSensitiveWordByUrlStatic(string value) { }
    public virtual void CheckThirdSensitiveInfoStatic(int etype, string checkInfo, string scenestr) { }
    public virtual void RedeemGetAllInfoStatic() { }
    public virtual void RedeemGetCodeStatic(string InfoId) { }
    public virtual void RedeemVerifyCodeStatic(string CdkCode) { }
    public virtual void RedeemOffCodeStatic(string InfoId, string CdkCode) { }
    public virtual void FileSelectorStatic(string fileFormat) { }
    public virtual void Copy2SystemDCIM(string copyFile) { }
    /// <summary>
    /// Takes the same ptype as ShowPhotoCameraAuthorizationStatic, so an override has to read the
    /// number alike in both.
    /// </summary>
    public virtual int GetPhotoCameraAuthorizationStateStatic(int ptype) => default;
    public virtual void ShowPhotoCameraAuthorizationStatic(int ptype) { }
    public virtual string GetGameBizDomainStatic(string gamename, string businessName) => "";
    public virtual string GetGameBizIpStatic(string gamename, string businessName) => "";
    public virtual string GetGameCDNDomainStatic(string key) => "";
    public virtual void CheckTestModeStatic() { }
}
