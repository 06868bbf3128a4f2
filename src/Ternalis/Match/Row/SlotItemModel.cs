using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>The row of slots below the board. Three of a kind leave it at once and merge; when it is full, the level is lost.</summary>
[ModelRegister("Ternalis")]
public sealed class SlotItemModel : DataManagerBase
{
    private const float FlyTime = 0.2f;
    private const float SlowFlyTime = 0.3f;
    private const float Size = 0.62f;
    private const float SizeOnPanels = 0.4f;

    /// <summary>How far an object on its way rises above the straight line, so that it flies over the others.</summary>
    private const float Rise = 5;

    private static readonly Vector3 AboveSlot = new(0, 1.3f, 0);

    private readonly IdleTips _tips;
    private IReadOnlyList<Node> _slots = [];
    private Node _inRow = null!;
    private bool _isOpen = true;

    public SlotItemModel() => _tips = new IdleTips(() => Row.Items.Count);

    public SlotRow<Item> Row { get; } = new(item => item.Kind);

    public int FreePlaces => _slots.Count - Row.Items.Count;

    /// <summary>An object's size in the row, as a share of its size on the board.</summary>
    public float reduceScale { get; private set; } = Size;

    /// <summary>The row has filled up.</summary>
    public bool fail { get; private set; }

    /// <summary>Whether objects can be picked now. Cleared, the board takes no touches, whatever the state of the game.</summary>
    public bool Cantouch { get => _isOpen && !fail && GameControl.I.GameState == GameState.Gaming; set => _isOpen = value; }

    /// <summary>Runs after each object that has come into the row.</summary>
    public Action? addItemAction { get; set; }

    /// <param name="slots">From left to right.</param>
    /// <param name="inRow">What lies in the row hangs below it.</param>
    public void Init(IReadOnlyList<Node> slots, Node inRow)
    {
        (_slots, _inRow) = (slots, inRow);
        reduceScale = Models.Get<BgModel>().GetCurPanelId() == 0 ? Size : SizeOnPanels;
        _tips.Interval = ConfigMgr.Instance.settingConfig.TipInterval;
    }

    /// <summary>Another second has passed: prompts the player who thinks for long.</summary>
    public void SetTip() => _tips.Tick();

    /// <summary>The player has done something.</summary>
    public void SetTipIntervalReset() => _tips.Reset();

    /// <summary>Sends an object from the board into the row, unless that is full. What is on its way already, or lies there, stays.</summary>
    /// <param name="slow">For hints, so that the player can follow.</param>
    public void MoveItemToSlot(Item item, bool slow = false)
    {
        if (item.State != ItemState.Normal || FreePlaces == 0)
            return;

        item.RemoveTip();
        item.MeshRender.Outline = null;
        item.SetDisable();
        item.State = ItemState.Ready;
        item.Node.Layer = Consts.LAYER_MOVE;
        item.Node.SetParent(_inRow, keepWorld: true);
        SetTipIntervalReset();
        LevelMessages.Picked.Send();

        Row.Insert(item);
        item.DoRotate(Row.OfKind(item.Kind)[0]);
        var seconds = slow ? SlowFlyTime : FlyTime;
        Arrange(seconds, item);
        Resolve(item, seconds);

        addItemAction?.Invoke();
        if (item.IsOrdinary)
            PropMessages.ExplainUndo.Send();
    }

    /// <summary>Closes the gaps.</summary>
    public void SortItem() => Arrange(FlyTime);

    /// <summary>Opens the row again after a revive.</summary>
    public void Reopen()
    {
        fail = false;
        _isOpen = true;
    }

    /// <summary>Empties the row for a new attempt.</summary>
    public void onGameRestart()
    {
        Row.Clear();
        Reopen();
        _tips.Restart();
    }

    public override void OnInit() { }

    public override void OnSave() { }

    public override void OnRelease() { }

    /// <param name="newcomer">Comes from the board and flies over what lies there.</param>
    private void Arrange(float seconds, Item? newcomer = null)
    {
        for (var i = 0; i < Row.Items.Count; i++)
        {
            var item = Row.Items[i];
            var place = PlaceOf(i);
            var size = item.Resize(reduceScale, seconds);
            if (item == newcomer)
                size.Then(() => item.Bounce(reduceScale));
            var way = item == newcomer
                ? item.Node.MoveAlong([(item.Node.Position + place) / 2 + Vector3.UnitY * Rise, place], seconds)
                : item.Node.Move(place, seconds);
            way.With(Ease.Linear);
        }
    }

    private Vector3 PlaceOf(int slot) => _slots[slot].Position + AboveSlot;

    /// <summary>A cube or a find goes alone, ordinary objects go by threes. They leave the books here and vanish when they have landed.</summary>
    private void Resolve(Item item, float seconds)
    {
        if (item.IsOrdinary && Row.OfKind(item.Kind).Count < LevelRules.GroupSize)
        {
            CheckSlotRowFull();
            return;
        }

        var group = Row.TakeKind(item.Kind);
        GameControl.I.OnComboTrigger(false);
        LevelMessages.LoadLightning.Send();
        var animation = new MergeAnimation(group, SortItem);
        if (item.IsOrdinary)
        {
            animation.Merge(seconds);
            GameControl.I.Clear(item.Kind, seconds);
        }
        else
        {
            var use = SingleUse.Of(item);
            Delay.Call(GameControl.I.Run, animation.Burst(seconds), use);
        }
    }

    private void CheckSlotRowFull()
    {
        // Once all that was wanted has left the row, nothing can be lost any more.
        if (FreePlaces > 0 || GameControl.I.GameState is GameState.GameSettle or GameState.GameWin)
            return;
        SetTipIntervalReset();
        fail = true;
        GameControl.I.SlotReadyToFail();
    }
}
