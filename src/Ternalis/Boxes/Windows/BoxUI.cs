/*
 * Shows how far a box has filled and lets the player claim it when full. Subclasses supply its
 * numbers, texts and gifts, which are read anew at each use. OnInitialized sets up the view with
 * an empty bar; OpenLater connects the buttons and lets the bar grow. The continue button claims a
 * full box and shows its reward, or calls GoOn for one that isn't full.
 */
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;
using static Brevonet.BaseConfig;

namespace Ternalis.UI.MainMenu;

public abstract class BoxUI : BaseUI
{
    private const float FillTime = 0.5f;

    protected BoxUI() => (UINode, OpenAnim) = (EUINode.UIPopup, EUIAnim.ScaleIn);

    public sealed override string UIPath => "MainMenu/BoxUI";

    protected abstract string Kind { get; } // Star, Level or Coin

    protected abstract int Count { get; }

    protected abstract int Target { get; }

    protected abstract string Tip { get; }

    protected abstract IReadOnlyList<ListArrayInt> Gifts { get; }

    protected bool IsFull => Count >= Target;

    public override void OnInitialized()
    {
        sceneObject.State("Kind")!.Page = Kind;
        RefreshView();
    }

    public override void OpenLater()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get<Button>("BtnContinue").AddClick(OnContinueClick);
        FillBar();
    }

    protected static string Text(string key, int number) => Texts.Get(key).Replace("XX", $"{number}", StringComparison.Ordinal);

    protected virtual void RefreshView()
    {
        // Emptied so that the bar can grow from 0. FillBar has to follow, or it stays empty.
        Get<Picture>("ImgBar").Fill = 0;
        Get<Label>("TxtProgress").Text = $"{Count}/{Target}";
        Get<Label>("TxtTips").Text = Tip;
        sceneObject.State("Fill")!.Page = IsFull ? "full" : "part";
    }

    protected abstract bool Claim(); // false if the box isn't full

    protected virtual void GoOn() => CloseSelf();

    /// <summary>
    /// Capped at the target: 12 of 10 fills the bar to 1, though the text says 12/10.
    /// </summary>
    private void FillBar() => Get<Picture>("ImgBar").Fill((float)Math.Min(Count, Target) / Target, FillTime).With(Ease.OutCubic);

    private void OnContinueClick()
    {
        if (!IsFull)
        {
            GoOn();
            return;
        }
        // Read the gifts first, because claiming the box moves on to the next one.
        List<ListArrayInt> gifts = [.. Gifts];
        if (!Claim())
            return;
        // Count and Target now belong to the next box, so the open window starts over with its
        // progress.
        RefreshView();
        FillBar();
        CommonRewardUI.Open(gifts);
    }
}
