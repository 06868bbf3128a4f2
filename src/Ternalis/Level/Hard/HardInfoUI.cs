using System.Numerics;
using Brevonet;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Explains a new difficulty with toys of this level, while the level is paused.</summary>
public abstract class HardInfoUI : HoldingUI
{
    // Height of two lines. The window grows if a translation needs three.
    private const float UsualText = 106;

    protected HardInfoUI() => (UINode, AwaitsRest) = (EUINode.UIPopup, true);

    public override void OnInitialized()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get("Frame").Size += new Vector2(0, MathF.Max(0, Get<Label>("TxtTip").TextSize.Y - UsualText));
        var kinds = GameControl.I.CurIndentLvConfig.stepInfo;
        foreach (var (index, box) in Get("Demo").All<ModelBox>(inactive: true).Index())
            Assets.Load<Template>($"prefabs/{ConfigMgr.Instance.dicIndentPrefabSize[kinds[KindFor(index) % kinds.Count][0]].name}", box.Show);
        sceneObject.Transition("show")!.Play();
    }

    /// <summary>Index of the toy to show at a place of the layout.</summary>
    protected virtual int KindFor(int place) => place;
}
