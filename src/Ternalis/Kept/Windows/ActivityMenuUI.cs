/*
 * Marks the wins of the current streak when the window opens and lets the player go on from its
 * button. That click closes the window first, then sends HomeMessages.Play, then reports the
 * entry.
 */
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>The win streak, whose every third win gives a reward.</summary>
public sealed class ActivityMenuUI : BaseUI
{
    private const string Locked = "LockItem";

    public ActivityMenuUI() => UINode = EUINode.UIPopup;

    public static ActivityMenuUI Open() => Show<ActivityMenuUI>([]);

    public override void OnInitialized()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("ContinuousSureBtn").AddClick(OnStartClick);
        for (var win = 1; win <= Activities.ContinuousStepCount; win++)
            sceneObject.State($"Win{win}")!.Page = "yes";
        if (!Player.IsIOS || Player.GetDesignMode())
            return;
        // Reached only on iOS outside design mode. The &= can hide an item but never shows one
        // that was already hidden.
        foreach (var item in Get("Panel").Children)
            item.Active &= !item.Name.Contains(Locked, StringComparison.Ordinal);
    }

    private void OnStartClick()
    {
        CloseSelf();
        HomeMessages.Play.Send();
        MineReportManager.Instance.ContinuousMsg(ContinuousReportType.Enter);
    }
}
