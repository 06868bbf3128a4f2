/*
 * Shows one wanted kind with its model, the number of objects left and a tick when none is.
 * SetData stores the numbers and requests the model, which ShowModel receives in a callback and
 * keeps. UpdateNum takes off one group, and Dispose gives the model back.
 */
using System.Numerics;
using Brevonet;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

public sealed class TargetItem : BaseItem
{
    private const float Scale = 70;

    private Label _count = null!;
    private UiNode _place = null!;
    private UiNode _tick = null!;
    private Node? _model;
    private int _groupSize;

    public string MyName { get; private set; } = "";
    public int MyNum { get; private set; }
    public Action<TargetItem>? onClick { get; set; }

    public override void InitializeComponent() => (_count, _place, _tick) = (Get<Label>("TxtNum"), Get("PnlTarget"), Get("ImgDone"));

    public override void OnInitialized() => sceneObject.AddClick(() => onClick?.Invoke(this));

    public void SetData(IndentPrefabSizeConfig kind, int groups, int groupSize = LevelRules.GroupSize)
    {
        (MyName, MyNum, _groupSize) = (kind.name, groups, groupSize);
        ShowCount();
        ResourceManager.Instance.GetResourceByBundleName(LoadResourceType.Prefab, kind.name, model => ShowModel(model, kind));
    }

    public void UpdateNum()
    {
        MyNum--;
        ShowCount();
    }

    public override void Dispose()
    {
        ResourceManager.Instance.RecycleItemResource(_model);
        base.Dispose();
    }

    private void ShowCount()
    {
        // MyNum counts groups, but the player sees objects: 4 groups of 3 show as 12.
        _count.Text = $"{MyNum * _groupSize}";
        _count.Active = MyNum > 0;
        // Also covers numbers below zero, which arise when more groups are cleared than wanted.
        _tick.Active = MyNum <= 0;
    }

    private void ShowModel(Node? model, IndentPrefabSizeConfig kind)
    {
        // The item may be disposed before its model arrives. Dispose can't return that model any
        // more, so it is recycled here.
        if (IsDisposed || model is null)
        {
            ResourceManager.Instance.RecycleItemResource(model);
            return;
        }

        _model = model;
        model.SetParent(_place);
        model.LocalPosition = default;
        // The same factor on all three axes: a height of 0.5 gives 35.
        model.LocalScale = new Vector3(Scale * kind.height);
        model.LocalAngles = new Vector3(kind.rotateX, kind.rotateY, 0);
        model.Active = true;
    }
}
