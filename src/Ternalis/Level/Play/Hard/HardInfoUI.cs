using Brevonet;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Explains what is new in a level of another kind, with toys of this level. Play waits meanwhile.</summary>
public abstract class HardInfoUI : HoldingUI
{
    protected HardInfoUI() => UINode = EUINode.UIPopup;

    public override void OnInitialized()
    {
        Get<Button>("BtnClose").AddClick(CloseSelf);
        var kinds = GameControl.I.CurIndentLvConfig.stepInfo;
        foreach (var (index, box) in Get("Demo").All<ModelBox>(inactive: true).Index())
            Assets.Load<Template>($"prefabs/{ConfigMgr.Instance.dicIndentPrefabSize[kinds[KindFor(index) % kinds.Count][0]].name}", box.Show);
        sceneObject.Transition("show")!.Play();
    }

    /// <summary>Which of the level's kinds is shown at a place of the layout.</summary>
    protected virtual int KindFor(int place) => place;
}
