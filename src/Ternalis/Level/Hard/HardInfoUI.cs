using System.Numerics;
using Brevonet;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Explains what is new in a level of another kind, with toys of this level. Play waits meanwhile.</summary>
public abstract class HardInfoUI : HoldingUI
{
    /// <summary>The height of two lines. In some languages there are three, and the window grows with them.</summary>
    private const float UsualText = 106;

    protected HardInfoUI() => UINode = EUINode.UIPopup;

    public override void OnInitialized()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        Get("Frame").Size += new Vector2(0, MathF.Max(0, Get<Label>("TxtTip").TextSize.Y - UsualText));
        var kinds = GameControl.I.CurIndentLvConfig.stepInfo;
        foreach (var (index, box) in Get("Demo").All<ModelBox>(inactive: true).Index())
            Assets.Load<Template>($"prefabs/{ConfigMgr.Instance.dicIndentPrefabSize[kinds[KindFor(index) % kinds.Count][0]].name}", box.Show);
        sceneObject.Transition("show")!.Play();
    }

    /// <summary>Which of the level's kinds is shown at a place of the layout.</summary>
    protected virtual int KindFor(int place) => place;
}
