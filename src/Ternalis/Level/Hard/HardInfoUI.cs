using System.Numerics;
using Brevonet;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Explains a new difficulty with toys of this level, while the level is paused.</summary>
public abstract class HardInfoUI : HoldingUI
{
    private const float UsualText = 106; // height of two lines; the window grows if a translation needs three

    protected HardInfoUI() => (UINode, AwaitsRest) = (EUINode.UIPopup, true);

    public override void OnInitialized()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get("Frame").Size += new Vector2(0, MathF.Max(0, Get<Label>("TxtTip").TextSize.Y - UsualText));
        LevelToy[] toys = [.. GameControl.I.CurIndentLvConfig.Toys];
        foreach (var (index, box) in Get("Demo").All<ModelBox>(inactive: true).Index())
            Assets.Load<Template>($"prefabs/{toys[KindFor(index) % toys.Length].Name}", box.Show);
        sceneObject.Transition("show")!.Play();
    }

    protected virtual int KindFor(int place) => place; // index of the toy to show at a place of the layout
}
