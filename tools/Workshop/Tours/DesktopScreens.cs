/*
 * Lists screens by short names, each with an action that opens it through the game's own models
 * and managers. Building the list opens nothing: a screen appears when a caller runs its action.
 */
using Ternalis;
using Ternalis.UI;
using VyrSDK;

namespace Workshop.Tours;

/// <summary>The desktop's own screens. All of them close with Escape.</summary>
internal static class DesktopScreens
{
    /// <summary>
    /// The actions capture nothing and look up their manager when they run.
    /// </summary>
    public static IReadOnlyList<(string Name, Action Open)> All { get; } =
    [
        ("purchase", static () => Models.Get<PurchaseModel>().RequestBuyProduct("VEMORA.bundle1", "", first: true, second: false)),
        ("theatre", static () => AdsManager.Instance.ShowVideoStatic(flag: 0)),
        ("break", static () => UITool.ShowInterstNoPause()),
        ("feedback", static () => AppUserManager.Instance.ShowFeedback()),
        ("consent", static () => AppUserManager.Instance.ShowGDPRDialogStatic()),
        ("more-settings", static () => SDKToolManager.Instance.StartSettingStatic_M("")),
        ("rating", static () => AppUserManager.Instance.ShowEvaluate_M(closed: null)),
        ("quit", static () => SDKToolManager.Instance.ShowExitDialog()),
    ];
}
