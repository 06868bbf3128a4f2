using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>The row of slots below the board. Three of a kind leave it at once and merge; when it is full, the level is lost.</summary>
[ModelRegister("Ternalis")]
public sealed class SlotItemModel : DataManagerBase
{
    private const float UsualFlyTime = 0.2f;
    private const float SlowFlyTime = 0.3f;
    private const float Size = 0.62f;
    private const float SizeOnPanels = 0.4f;

    /// <summary>How far an object on its way rises above the straight line, so that it flies over the others.</summary>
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

    /// <summary>What lies in the row, from left to right.</summary>
    public IReadOnlyList<Item> itemList => Row.Items;

    /// <summary>The same by kinds.</summary>
    public IEnumerable<IGrouping<string, Item>> itemDic => Row.Kinds;

    /// <summary>In the order in which they came, also those that have vanished since.</summary>
    public IReadOnlyList<Item> historyList => Row.History;

    /// <summary>From left to right.</summary>
    public IReadOnlyList<Node> slotList { get; private set; } = [];

    /// <summary>Holds what lies on the board.</summary>
    public Node Container { get; private set; } = null!;

    /// <summary>Holds what lies in the row or flies there.</summary>
    public Node Container_Remove { get; private set; } = null!;

    /// <summary>From a slot to the middle of what lies in it.</summary>
    public Vector3 slotOffset { get; } = new(0, 1.3f, 0);

    /// <summary>Seconds from the board to the row.</summary>
    public float flyTime { get; private set; } = UsualFlyTime;

    public int FreePlaces => slotList.Count - Row.Items.Count;

    /// <summary>An object's size in the row, as a share of its size on the board.</summary>
    public float reduceScale { get; private set; } = Size;

    /// <summary>The row has filled up.</summary>
    public bool fail { get; private set; }

    /// <summary>Whether objects can be picked now. Cleared, the board takes no touches, whatever the state of the game.</summary>
    public bool Cantouch { get => _isOpen && !fail && GameControl.I.GameState == GameState.Gaming; set => _isOpen = value; }

    /// <summary>Will fall into the row by itself, after so many seconds of <see cref="fallItemIntervalMax"/>.</summary>
    public Item? fallItem => _falling.Next;
    public int fallCounter => _falling.Timer.Count;
    public int fallItemIntervalMax => _falling.Timer.Interval;

    /// <summary>A cloud covers a part of the board.</summary>
    public bool IsSheltered => _shelter is { IsOpen: true };

    /// <summary>Seconds until it comes or leaves.</summary>
    public int ShelterLeft => _shelter?.Left ?? 0;

    /// <summary>False while the program has not the focus: no object falls then, and no cloud comes or leaves.</summary>
    public bool focus { get; set; } = true;

    /// <summary>Runs after each object that has come into the row.</summary>
    public Action? addItemAction { get; set; }

    public void Init(IReadOnlyList<Node> slots, Node inRow, Node board)
    {
        (slotList, Container_Remove, Container) = (slots, inRow, board);
        reduceScale = Models.Get<BgModel>().GetCurPanelId() == 0 ? Size : SizeOnPanels;
        _tips.Interval = ConfigMgr.Instance.settingConfig.TipInterval;
    }

    /// <summary>Another second has passed: prompts the player who thinks for long.</summary>
    public void SetTip() => _tips.Tick();

    /// <summary>The player has done something.</summary>
    public void SetTipIntervalReset() => _tips.Reset();

    public void ChangeFocus(bool flag) => focus = flag;

    /// <summary>Another second of a level in which objects fall into the row.</summary>
    public void Fall()
    {
        if (focus)
            _falling.Tick();
    }

    /// <summary>Tells which object falls next.</summary>
    public void ReceiveFallItem(Item? item) => _falling.Announce(item);

    /// <summary>Nothing falls next, and the count begins anew.</summary>
    public void StopFall() => _falling.Restart(Player.FallItemIntervalMax);

    /// <summary>What the next object to fall will do.</summary>
    public Arrival Foresee(Item item) => LevelRules.Foresee(item.IsOrdinary, Row.OfKind(item.myName).Count, FreePlaces);

    /// <summary>Another second of a level in which a cloud covers a part of the board.</summary>
    public void Shelter()
    {
        if (!focus || _shelter is null || GameControl.I.GameState != GameState.Gaming)
            return;
        var left = _shelter.Tick();
        RowMessages.CloudTime.Send(left);
        if (left == 0)
            (_shelter.IsOpen ? RowMessages.CloudComes : RowMessages.CloudLeaves).Send();
    }

    /// <summary>The seconds at which the cloud comes and leaves; as many of both.</summary>
    public void SetShelter(IReadOnlyList<int> opens, IReadOnlyList<int> closes) => _shelter = new ShelterTimes(opens, closes);

    public void StopShelter()
    {
        _shelter = null;
        RowMessages.CloudLeaves.Send();
    }

    /// <summary>Sends an object from the board into the row. Nothing happens when the row is full, or the object is on its way already.</summary>
    /// <param name="slow">For what the player hasn't picked, so that he can follow.</param>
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
        // Turns in step with the others of its kind.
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

    /// <summary>Closes the gaps.</summary>
    public void SortItem() => Arrange();

    public void ChangeFlyTime(bool slow) => flyTime = slow ? SlowFlyTime : UsualFlyTime;

    /// <summary>Lets a cube do what the prop does that it is named after.</summary>
    public void CheckPropCube(bool isCube, string kind)
    {
        if (isCube && Enum.TryParse<PropType>(kind, out var prop))
            PropMessages.Granted.Send(prop);
    }

    /// <summary>Nothing is left on the board: that is a win, whatever the clock says.</summary>
    public void CheckGameSuccess()
    {
        if (Container.Children.Count == 0)
            GameControl.I.WinAfterAll();
    }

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

    private Vector3 PlaceOf(int slot) => slotList[slot].Position + slotOffset;

    /// <summary>
    /// A cube or a find goes alone, ordinary objects go by threes. The row forgets them here; on the screen they vanish when they have landed.
    /// </summary>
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
        // A full row loses the level, unless all wanted objects have been cleared already.
        if (FreePlaces > 0 || GameControl.I.GameState is GameState.GameSettle or GameState.GameWin)
            return;
        SetTipIntervalReset();
        fail = true;
        GameControl.I.SlotReadyToFail();
    }
}
