using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

public sealed class MagicBoxInfoUI : BaseUI
{
    private const float GrowTime = 0.24f;
    private const float Pause = 0.08f;

    public MagicBoxInfoUI() => (UINode, OpenAnim, CloseAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn, EUIAnim.ScaleOut);

    /// <param name="start">Runs after the window has closed, if the player continues.</param>
    public static MagicBoxInfoUI Open(Action? start) => Show<MagicBoxInfoUI>([start]);

    public override void OnInitialized()
    {
        var pairs = ConfigMgr.Instance.settingConfig.Winningstreak;
        for (var wins = 1; wins <= pairs.Length; wins++)
            ShowStep(wins, pairs[wins - 1]);
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("BtnStart").AddClick(() =>
        {
            CloseSelf();
            GetArg<Action>(0)?.Invoke();
        });
    }

    /// <param name="pairs">Number of each of the two helpers on the board.</param>
    private void ShowStep(int wins, int pairs)
    {
        var step = Get($"Step{wins}");
        step.Named<Label>("Wins")!.Text = $"{wins}";
        step.Named<Label>("Clocks")!.Text = step.Named<Label>("Thunders")!.Text = $"{pairs}";
        step.State("Reached")!.Page = Player.MagicBoxLevel == wins ? "yes" : "no";
        step.State("Number")!.Page = wins == 1 ? "one" : "several";
        step.ScaleAxis(1, 0, GrowTime).From().With(Ease.OutCubic).After(wins * Pause);
    }
}
