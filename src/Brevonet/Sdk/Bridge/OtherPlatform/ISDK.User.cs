/*
 * Covers sharing, achievements, feedback, consent, age checks, login and server accounts, with
 * defaults for a platform without them. Flags then answer false, which keeps the matching
 * functions closed, and commands do nothing. Requests for user data return void, so their answers
 * have to arrive separately.
 */
namespace VyrSDK;

// The player's account and services.
public abstract partial class ISDK
{
    public virtual bool IsShowShare() => default;
    public virtual int GetShareMode() => default;
    public virtual void ShareImage(string title, string content, string url, string imgFile) { }
    public virtual void ShareText(string title, string content, string url) { }
    public virtual string GetShareUrl() => "";
    /// <summary>
    /// Args may be null, so an override has to check it before it relies on count.
    /// </summary>
    public virtual void ShareApp(int Sharetype, string title, string content, string imgFile, string[]? Args, int count) { }
    public virtual void GameShareDynamicLinks(string aJson) { }
    public virtual string GameGetCurDynamicLinks() => "";
    public virtual void GameServiceUnlockAchievements(int atype, string achievementId, int increment) { }
    public virtual void GameServiceShowAchievements() { }
    public virtual bool GameServiceIsShowAchievements() => default;
    /// <summary>
    /// The test of the ShowFeedback function; its tap runs ShowFeedback, so override both.
    /// </summary>
    public virtual bool IsShowFeedback() => default;
    public virtual void ShowFeedback() { }
    /// <summary>
    /// SDKHostServices asks for this whenever the player enters the home screen, without checking
    /// whether an update exists. An override has to decide that itself.
    /// </summary>
    public virtual void ShowUpdateDalogStatic() { }
    /// <summary>
    /// Opens the GDPRUser function, whose tap runs ShowGDPRDialogStatic. The default false hides
    /// the consent dialog's button.
    /// </summary>
    public virtual bool IsRequestLocationInEeaOrUnknownStatic() => default;
    public virtual void ShowGDPRDialogStatic() { }
    public virtual bool IsShowEvaluate() => default;
    public virtual int GetEvaluateMode() => default;
    /// <summary>
    /// The table in OpenFunctions has no tap action for ShowEvaluate, so an open function alone
    /// doesn't lead here.
    /// </summary>
    public virtual void ShowEvaluate() { }
    public virtual int GetOrganicInstallStatic() => default;
    public virtual void CheckNeedCertification() { }
    public virtual void ShowCertification() { }
    public virtual bool IsShowForeignPolicy() => default;
    public virtual void GotoPrivacyPolicyForeignStatic() { }
    public virtual void GotoTermsServiceForeignStatic() { }
    public virtual void DoAccountLoginOffStatic() { }
    public virtual void DoAccountLoginOffSuccessStatic() { }
    public virtual int GetUnderAgeLimitLevelStatic() => default;
    public virtual void ShowEligibleAgeAlertStatic() { }
    /// <summary>
    /// Returns a flag and opens nothing, despite its name; the login itself starts with
    /// LoginComStatic.
    /// </summary>
    public virtual bool ShowLogin() => default;
    /// <summary>
    /// One method serves both directions: the login button passes AppUserManager.LogIn as the
    /// argument.
    /// </summary>
    public virtual void LoginComStatic(int inOrOut) { }
    public virtual int LoginServerStateStatic() => default;
    public virtual void LoginAppServerStatic() { }
    public virtual void LoginUploadUserDataStatic(string keyInfo, string valueInfo) { }
    public virtual void LoginGetUserDataStatic(string keyInfo) { }
    public virtual string LoginGetCurrentUserInfo() => "";
    public virtual void LoginDismissDialog() { }
    public virtual void ServerLoginAppStatic() { }
    public virtual void ServerLoginAppOtherTypeStatic(int atype) { }
    public virtual void ServerNoUiLoginAppStatic(string atype, string openId, string unionPassword) { }
    public virtual void ServerLoginShowUserCenterStatic() { }
    public virtual void ServerLoginSupportItemInfoStatic() { }
    public virtual void ServerLoginGetUnionCodeStatic(string atype, string enumber) { }
    public virtual void ServerLoginExitStatic() { }
    public virtual void ServerLoginStateStatic() { }
    public virtual string ServerLoginGetUserInfoStatic() => "";
}
