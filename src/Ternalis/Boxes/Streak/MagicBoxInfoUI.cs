/*
 * Explains the win streak in a pop-up, with one step for each entry of the Winningstreak setting.
 * The caller's action travels as window argument 0 and runs from BtnStart, while BtnClose only
 * closes.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class MagicBoxInfoUI : BaseUI
{
    private const float GrowTime = 0.24f;
    private const float Pause = 0.08f;

    public MagicBoxInfoUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    public static MagicBoxInfoUI Open(Action? start) => Show<MagicBoxInfoUI>([start]); // start runs after closing, if the player continues

    public override void OnInitialized()
    {
        var pairs = ConfigMgr.Instance.settingConfig.Winningstreak;
        // Wins count from 1 and the array from 0. The layout needs a node Step1, Step2 and so on
        // for each entry of the setting.
        for (var wins = 1; wins <= pairs.Length; wins++)
            ShowStep(wins, pairs[wins - 1]);
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("BtnStart").AddClick(() =>
        {
            CloseSelf();
            GetArg<Action>(0)?.Invoke();
        });
    }

    private void ShowStep(int wins, int pairs) // pairs: the number of each of the two helpers on the board
    {
        var step = Get($"Step{wins}");
        step.Named<Label>("Wins")!.Text = $"{wins}";
        step.Named<Label>("Clocks")!.Text = step.Named<Label>("Thunders")!.Text = $"{pairs}";
        // Marks just the step that equals the streak: at 2 wins, step 1 stays unmarked, and at 0
        // no step is marked.
        step.State("Reached")!.Page = Player.MagicBoxLevel == wins ? "yes" : "no";
        step.State("Number")!.Page = wins == 1 ? "one" : "several";
        // The steps unfold in turn: the first waits 0.08 s, the third 0.24 s.
        step.ScaleAxis(1, 0, GrowTime).From().With(Ease.OutCubic).After(wins * Pause);
    }
}
