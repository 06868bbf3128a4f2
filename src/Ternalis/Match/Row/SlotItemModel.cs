using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>The row of slots below the board. Three equal toys merge and leave it. The level is lost when it is full.</summary>
[ModelRegister("Ternalis")]
public sealed class SlotItemModel : DataManagerBase
{
    private const float UsualFlyTime = 0.2f;
    private const float SlowFlyTime = 0.3f;
    private const float Size = 0.62f;
    private const float SizeOnPanels = 0.4f;

    // Height of the flight above the straight line, so that toys pass above the others.
    private const float Rise = 5;

    private readonly IdleTips _tips;
    private readonly FallingItems _falling;
    private ShelterTimes? _shelter;
    private bool _isOpen = true;

    public SlotItemModel()
    {
        _tips = new IdleTips(() => Row.Items.Count);
        _falling = new FallingItems(this);
    }

    public SlotRow<Item> Row { get; } = new(item => item.myName);

    /// <summary>Toys in the slot row, from left to right.</summary>
    public IReadOnlyList<Item> itemList => Row.Items;

    /// <summary>The same toys grouped by kind.</summary>
    public IEnumerable<IGrouping<string, Item>> itemDic => Row.Kinds;

    /// <summary>In the order of picking, including toys that have disappeared.</summary>
    public IReadOnlyList<Item> historyList => Row.History;

    /// <summary>From left to right.</summary>
    public IReadOnlyList<Slot> slotList { get; private set; } = [];

    /// <summary>Parent of the toys on the board.</summary>
    public Node Container { get; private set; } = null!;

    /// <summary>Parent of the toys in the slot row or on the way there.</summary>
    public Node Container_Remove { get; private set; } = null!;

    /// <summary>Offset from a slot to the centre of its toy.</summary>
    public Vector3 slotOffset { get; } = new(0, 1.3f, 0);

    /// <summary>Seconds of flight from the board to the slot row.</summary>
    public float flyTime { get; private set; } = UsualFlyTime;

    public int FreePlaces => slotList.Count - Row.Items.Count;

    /// <summary>Scale in the slot row, compared to the board.</summary>
    public float reduceScale { get; private set; } = Size;

    /// <summary>True if the slot row is full.</summary>
    public bool fail { get; private set; }

    /// <summary>Whether toys can be picked. Setting it to false blocks the board in any state of the game.</summary>
    public bool Cantouch { get => _isOpen && !fail && GameControl.I.GameState == GameState.Gaming; set => _isOpen = value; }

    /// <summary>The next toy to fall into the slot row, and the seconds counted so far, up to <see cref="fallItemIntervalMax"/>.</summary>
    public Item? fallItem => _falling.Next;
    public int fallCounter => _falling.Timer.Count;
    public int fallItemIntervalMax => _falling.Timer.Interval;

    /// <summary>True while a cloud covers a part of the board.</summary>
    public bool IsSheltered => _shelter is { IsOpen: true };

    /// <summary>Seconds until the cloud comes or leaves.</summary>
    public int ShelterLeft => _shelter?.Left ?? 0;

    /// <summary>False while the program doesn't have the focus. The timers for falling toys and clouds stop then.</summary>
    public bool focus { get; set; } = true;

    /// <summary>Runs after each toy that enters the slot row.</summary>
    public Action? addItemAction { get; set; }

    public void Init(IReadOnlyList<Node> slots, Node inRow, Node board)
    {
        (slotList, Container_Remove, Container) = ([.. slots.Select(static slot => new Slot(slot))], inRow, board);
        reduceScale = Models.Get<BgModel>().GetCurPanelId() == 0 ? Size : SizeOnPanels;
        _tips.Interval = ConfigMgr.Instance.settingConfig.TipInterval;
    }

    /// <summary>Call once a second, to show hints to a player who takes long.</summary>
    public void SetTip() => _tips.Tick();

    /// <summary>Called when the player has done something.</summary>
    public void SetTipIntervalReset() => _tips.Reset();

    public void ChangeFocus(bool flag) => focus = flag;

    /// <summary>Call once a second in levels with falling toys.</summary>
    public void Fall()
    {
        if (focus)
            _falling.Tick();
    }

    /// <summary>Sets the next toy to fall.</summary>
    public void ReceiveFallItem(Item? item) => _falling.Announce(item);

    /// <summary>Cancels the next falling toy and restarts the countdown.</summary>
    public void StopFall() => _falling.Restart(Player.FallItemIntervalMax);

    /// <summary>Predicts what the next falling toy will do.</summary>
    public Arrival Foresee(Item item) => LevelRules.Foresee(item.IsOrdinary, Row.OfKind(item.myName).Count, FreePlaces);

    /// <summary>Call once a second in levels with a cloud.</summary>
    public void Shelter()
    {
        if (!focus || _shelter is null || GameControl.I.GameState != GameState.Gaming)
            return;
        var left = _shelter.Tick();
        RowMessages.CloudTime.Send(left);
        if (left == 0)
            (_shelter.IsOpen ? RowMessages.CloudComes : RowMessages.CloudLeaves).Send();
    }

    /// <summary>Sets the seconds when clouds come and leave. Both lists have the same length.</summary>
    public void SetShelter(IReadOnlyList<int> opens, IReadOnlyList<int> closes) => _shelter = new ShelterTimes(opens, closes);

    public void StopShelter()
    {
        _shelter = null;
        RowMessages.CloudLeaves.Send();
    }

    /// <summary>Sends a toy from the board to the slot row. Does nothing if the row is full or the toy is already on its way.</summary>
    /// <param name="slow">For toys that the player hasn't picked himself, so that he can follow them.</param>
    public void MoveItemToSlot(Item item, bool slow = false)
    {
        if (item.State != ItemState.Normal || FreePlaces == 0)
            return;

        item.RemoveTip();
        item.MeshRender.Outline = null;
        item.SetDisable();
        item.State = ItemState.Ready;
        item.Node.Layer = Consts.LAYER_MOVE;
        item.SetParent(Container_Remove);
        SetTipIntervalReset();
        LevelMessages.Picked.Send();

        Row.Insert(item);
        _falling.Arrive(item.myName);
        // Rotate in step with the others of its kind.
        if (!item.IsTurning)
            item.rotValue = Row.OfKind(item.myName)[0].rotValue;
        item.DoRotate();
        ChangeFlyTime(slow);
        Arrange(item);
        Resolve(item);

        addItemAction?.Invoke();
        if (item.IsOrdinary)
            PropMessages.ExplainUndo.Send();
    }

    /// <summary>Closes gaps between the toys.</summary>
    public void SortItem() => Arrange();

    public void ChangeFlyTime(bool slow) => flyTime = slow ? SlowFlyTime : UsualFlyTime;

    /// <summary>Triggers the prop that a cube is named after.</summary>
    public void CheckPropCube(bool isCube, string kind)
    {
        if (isCube && Enum.TryParse<PropType>(kind, out var prop))
            PropMessages.Granted.Send(prop);
    }

    /// <summary>Wins the level if the board is empty, even if the time is up.</summary>
    public void CheckGameSuccess()
    {
        if (Container.Children.Count == 0)
            GameControl.I.WinAfterAll();
    }

    /// <summary>Continues after a revive.</summary>
    public void Reopen()
    {
        fail = false;
        _isOpen = true;
    }

    public void onGameRestart()
    {
        Row.Clear();
        Reopen();
        _tips.Restart();
    }

    public override void OnInit() { }

    public override void OnSave() { }

    public override void OnRelease() { }

    /// <param name="newcomer">A toy from the board, which flies above the others.</param>
    private void Arrange(Item? newcomer = null)
    {
        for (var i = 0; i < Row.Items.Count; i++)
        {
            var item = Row.Items[i];
            var place = PlaceOf(i);
            var size = item.Resize(reduceScale, flyTime);
            if (item == newcomer)
                size.Then(() => item.Bounce(reduceScale));
            var way = item == newcomer
                ? item.Node.MoveAlong([(item.Node.Position + place) / 2 + Vector3.UnitY * Rise, place], flyTime)
                : item.Node.Move(place, flyTime);
            way.With(Ease.Linear);
        }
    }

    private Vector3 PlaceOf(int slot) => slotList[slot].slotTransform.Position + slotOffset;

    // Removes completed groups of three, and single cubes and collectible objects. The data changes immediately; on the screen they disappear after
    // landing.
    private void Resolve(Item item)
    {
        if (item.IsOrdinary && Row.OfKind(item.myName).Count < LevelRules.GroupSize)
        {
            CheckSlotRowFull();
            return;
        }

        var place = PlaceOf(Row.Items.TakeWhile(other => other != item).Count());
        var group = Row.TakeKind(item.myName);
        GameControl.I.OnComboTrigger(false);
        LevelMessages.LoadLightning.Send();
        var animation = new MergeAnimation(group, SortItem);
        if (item.IsOrdinary)
        {
            animation.Merge(flyTime);
            GameControl.I.Clear(item.myName, flyTime);
        }
        else
        {
            var use = SingleUse.Of(item, place);
            Delay.Call(GameControl.I.Run, animation.Burst(flyTime), use);
        }
    }

    private void CheckSlotRowFull()
    {
        // A full row loses the level, unless all needed toys have already been cleared.
        if (FreePlaces > 0 || GameControl.I.GameState is GameState.GameSettle or GameState.GameWin)
            return;
        SetTipIntervalReset();
        fail = true;
        GameControl.I.SlotReadyToFail();
    }

    /// <param name="slotTransform">Marks the slot's place in the scene.</param>
    public readonly record struct Slot(Node slotTransform);
}
