/*
 * Offers sharing, achievements, feedback, ratings and consent pages by passing each request to the
 * device through Native or Noted. The methods named ShowShare and ShowShareApp, and
 * WXShareAppMessage, fill in titles, images or empty arguments and end in ShareText or ShareApp.
 * Dynamic links travel as JSON built from DynamicLinksData. Two answers depend on more than this
 * class: the share title can come from the online configuration, and the game collection is
 * decided by AppInfoManager.
 */
using Brevonet;

namespace VyrSDK;

// Services for the player: sharing, feedback, ratings, consent, and the pages that some countries require.
public sealed partial class AppUserManager
{
    /// <summary>
    /// Key under which ShowShare looks up a title in the online configuration.
    /// </summary>
    private const string ShareTitle = "EnShare";

    // For calls that are logged twice.
    private static readonly NativeCalls Noted = new(LogTAG.SDK, isOwnNoted: true);

    public bool IsShowShare() => Native.Ask<bool>("isShowShare");
    /// <summary>
    /// A version package never shows sharing, and the &amp;&amp; then spares the question to the
    /// device.
    /// </summary>
    public bool IsShowShare_Override() => !AppSetting.IsVersionPackage && IsShowShare();
    public int GetShareMode() => Native.Ask<int>("getShareMode");
    public void ShareImage(string title, string content, string url, string imgFile) => Native.Tell("shareImage", title, content, url, imgFile);
    public void ShareText(string title, string content, string url) => Native.Tell("shareText", title, content, url);

    public string GetShareUrl() => Native.Ask<string>("getShareUrl"); // the game's download address
    /// <summary>
    /// The sequence is copied into an array for the call, so a lazy one is run through once here.
    /// Null stays null, while an empty sequence becomes an empty array.
    /// </summary>
    public void ShareApp(int Sharetype, string title, string content, string imgFile, IEnumerable<string>? Args, int count) =>
        Native.Tell("shareApp", Sharetype, title, content, imgFile, Args?.ToArray(), count);

    public void GameShareDynamicLinks(string aJson) => Noted.Tell("gameShareDynamicLinks", aJson);
    public string GameGetCurDynamicLinks() => Noted.Ask<string>("gameGetCurDynamicLinks");

    public void GameServiceUnlockAchievements(int atype, string achievementId, int increment) =>
        Noted.Tell("gameServiceUnlockAchievements", atype, achievementId, increment);
    public void GameServiceShowAchievements() => Noted.Tell("gameServiceShowAchievements");
    public bool GameServiceIsShowAchievements() => Noted.Ask<bool>("gameServiceIsShowAchievements");

    public bool IsShowFeedback() => Native.Ask<bool>("isShowFeedback");
    public void ShowFeedback() => Native.Tell("showFeedback");
    public void ShowUpdateDalogStatic() => Native.Tell("showUpdateDalogStatic");

    // Whether the player can choose which data is collected.
    public bool IsRequestLocationInEeaOrUnknownStatic() => Native.Ask<bool>("isRequestLocationInEeaOrUnknownStatic");
    public void ShowGDPRDialogStatic() => Native.Tell("showGDPRDialogStatic");

    public bool IsShowEvaluate() => Native.Ask<bool>("isShowEvaluate");
    public int GetEvaluateMode() => Native.Ask<int>("getEvaluateMode");

    public void ShowEvaluate() => Native.Tell("showEvaluate"); // the store's page for ratings

    public int GetOrganicInstallStatic() => Noted.Ask<int>("getOrganicInstallStatic"); // 0: not through advertising

    public void CheckNeedCertification() => Native.Tell("checkNeedCertification");
    public void ShowCertification() => Native.Tell("showCertification");
    public bool IsShowForeignPolicy() => Native.Ask<bool>("isShowForeignPolicy");
    public void GotoPrivacyPolicyForeignStatic() => Native.Tell("gotoPrivacyPolicyForeignStatic");
    public void GotoTermsServiceForeignStatic() => Native.Tell("gotoTermsServiceForeignStatic");
    public void DoAccountLoginOffStatic() => Native.Tell("doAccountLoginOffStatic");
    public void DoAccountLoginOffSuccessStatic() => Native.Tell("doAccountLoginOffSuccessStatic");

    /// <summary>
    /// Shares one text as both title and content, and sends the address a second time as a value of
    /// its own.
    /// </summary>
    public void ShowShare(string DefaultTitle, string Url)
    {
        // An empty configured title means that DefaultTitle is used, so the configuration can
        // replace the game's wording but needn't.
        var title = AppInfoManager.Instance.GetOnlineConfigParams(ShareTitle);
        var address = GetShareUrl(); // the device knows the address, so Url isn't used
        // The address follows the title without a separator. A title "Play" gives "Play" with the
        // address directly behind it, so any space has to be part of the title.
        var text = (title.Length > 0 ? title : DefaultTitle) + address;
        // The first argument is the title and the second the content; both receive the combined
        // text.
        ShareText(text, text, address);
    }

    /// <summary>
    /// Sends an empty image and an empty list rather than null, and a count of 0, like the other
    /// overloads.
    /// </summary>
    public void ShowShareApp(int ShareType, string Title, string DefaulContent) => ShareApp(ShareType, Title, DefaulContent, "", [], 0);

    /// <summary>
    /// Of the ShowShareApp overloads, this is the one that lets the caller choose an image.
    /// </summary>
    public void ShowShareApp(int ShareType, string Title, string DefaulContent, string ShareImg, IEnumerable<string> Args) =>
        ShareApp(ShareType, Title, DefaulContent, ShareImg, Args, 0);

    public void ShowShareApp(int ShareType, string Title, string DefaulContent, IEnumerable<string> Args) => ShareApp(ShareType, Title, DefaulContent, "", Args, 0);

    /// <summary>
    /// Uses share type 0 with empty content. Args is null here, not empty as in the shortest
    /// ShowShareApp.
    /// </summary>
    public void WXShareAppMessage(string title, string imgURL) => ShareApp(0, title, "", imgURL, null, 0);

    /// <summary>
    /// The field names of DynamicLinksData become the JSON names, so renaming them changes what the
    /// device receives. A null argument replaces the field's empty default.
    /// </summary>
    public void ShareDynamicLinks(string Title, string DefaulContent, string urlparam) =>
        GameShareDynamicLinks(Json.Instance.ToJson(new DynamicLinksData { title = Title, content = DefaulContent, urlparam = urlparam }));

    public string GetShareDynamicLinks() => GameGetCurDynamicLinks();

    /// <summary>
    /// Asks AppInfoManager instead of calling the device from here.
    /// </summary>
    public bool IsShowGameCollection() => AppInfoManager.Instance.ShowMoreGameStatic();
}
