using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>The board's side of the props. Windows and the row ask for an action by message; here it happens.</summary>
public sealed class PropAction3D : Component
{
    private const float StartThunderDelay = 2;
    private const int RevivedItems = 3;
    private const int EffectOrder = 1000;

    private static readonly PerSession<PropAction3D?> Current = new(() => null);

    private readonly GameContent _content;
    private readonly Node _container;
    private readonly Node _inRow;
    private readonly (string Key, MsgDispatcher.EventHandler Act)[] _answers;
    private readonly HintAction _hint;
    private readonly UndoAction _undo;
    private readonly FanAction _fan;
    private readonly ThunderAction _thunder;
    private readonly BoardOverlay _overlay;
    private int _propChanges;
    private bool _isFirstAttempt = true;

    /// <param name="container">Holds what lies on the board.</param>
    /// <param name="inRow">Holds what has left it for the row.</param>
    public PropAction3D(GameContent content, BoardOverlay overlay, Node container, Node inRow)
    {
        (_content, _overlay, _container, _inRow) = (content, overlay, container, inRow);
        _undo = new UndoAction(container);
        _hint = new HintAction(container, _undo.Returning);
        _fan = new FanAction(container, overlay.Combo);
        _thunder = new ThunderAction(container);
        _answers =
        [
            (GameEvent.Revive, _ => Revive()),
            (GameEvent.SetTunderTip, args => WaitForRow((Action?)args[0], (int)args[1])),
            (GameEvent.OnGameSuccess, _ => AdjustDifficulty()),
            (GameEvent.CheckGameSuccess, _ => CheckEmptyBoard()),
            (GameEvent.INIT_POS, args => Measure((IReadOnlyList<Vector3>)args[0])),
            (GameEvent.RestartGame, _ => Begin()),
            (GameEvent.ResetTipInterval, _ => Slots.SetTipIntervalReset()),
            (GameEvent.ACTIVITY_PROP_COLLECT, _ => GameControl.I.FirecrackersCount++),
            (GameEvent.COMBO_TRIGGERED, args => overlay.Combo.Show((int)args[0])),
            (GameEvent.FLY_STAR, args => FlyStar((Vector3)args[1])),
            (GameEvent.AddLittleFill, _ => overlay.Combo.TopUp()),
            (GameEvent.StopComboFill, _ => overlay.Combo.Freeze()),
            (GameEvent.ResumeComboFill, _ => overlay.Combo.Release()),
        ];
    }

    public static PropAction3D? Instance => Current.Value.OrNull();

    private static SlotItemModel Slots => Models.Get<SlotItemModel>();

    /// <summary>Shows an effect of the interface over a point of the board.</summary>
    public void PlayEffect(int effect, Vector3 point) => GameFrameEntry.GetModule<EffectModule>().Show(
        effect, _overlay.PlaceOn(_overlay.Root, point), _overlay.Root, new UiSort(UiLayer.UIPopup, EffectOrder));

    /// <summary>Lets the plate with the slots tremble.</summary>
    public void ShakePanel(float strength) => _content.Panel.Shake(strength);

    protected override void OnAdded()
    {
        Current.Value = this;
        foreach (var (key, act) in _answers)
            MsgDispatcher.AddEventListener(key, act);
        this.Listen(PropMessages.UseHint, wish => _hint.Use(wish.IsFree));
        this.Listen(PropMessages.PointOut, _hint.PointOut);
        this.Listen(PropMessages.UseFan, wish => _fan.Use(wish.IsFree));
        this.Listen(PropMessages.UseThunder, wish => _thunder.Use(wish.IsFree));
        this.Listen(PropMessages.UseFreeThunder, wish => _thunder.Use(wish.IsFree));
        this.Listen(PropMessages.UseUndo, wish => _undo.Use(isPaid: wish.Paid == 1));
        this.Listen(PropMessages.UseFreeUndo, () => _undo.Use(isPaid: false));
        this.Listen(PropMessages.Granted, Grant);
        this.Listen(PropMessages.Changed, _ => _propChanges++);
        Slots.Init(_content.Panel.Slots, _inRow);
        Routine.Run(CountSeconds, this);
        Begin();
    }

    protected override void OnRemoved()
    {
        foreach (var (key, act) in _answers)
            MsgDispatcher.RemoveEventListener(key, act);
    }

    private static async Task CountSeconds(CancellationToken stop)
    {
        while (true)
        {
            await Wait.Seconds(1, stop: stop);
            Slots.SetTip();
        }
    }

    /// <summary>The magnet does nothing on the board.</summary>
    private static void Grant(PropType prop)
    {
        if (GameControl.I.GameState == GameState.GameWin)
            return;
        var free = new PropWish(IsFree: true);
        switch (prop)
        {
            case PropType.CLOCK: PropMessages.UseClock.Send(free); break;
            case PropType.ICE: PropMessages.UseIce.Send(); break;
            case PropType.NOTICE: PropMessages.UseHint.Send(free); break;
            case PropType.BACK: PropMessages.UseFreeUndo.Send(); break;
            case PropType.Fan: PropMessages.UseFan.Send(free); break;
            case PropType.Thunder: PropMessages.UseFreeThunder.Send(free); break;
        }
    }

    /// <summary>A new attempt. All but the first one in a scene begin with an offer of props, for which play waits.</summary>
    private void Begin()
    {
        foreach (var item in _inRow.All<Item>(inactive: true))
            ResourceManager.Instance.RecycleItemResource(item.Node);
        Slots.onGameRestart();
        _undo.Returning.Clear();
        _overlay.Combo.Reset();
        _propChanges = 0;

        var isFirst = _isFirstAttempt;
        _isFirstAttempt = false;
        var player = Models.Get<GameModel>();
        if (isFirst)
            UseStartThunder();
        else if (player.CurLevel > 1 || !player.GetDesignMode())
            GameFrameEntry.GetModule<UIModule>().Show<FreeMagnetUI>().CloseAction += UseStartThunder;
    }

    /// <summary>The thunder that was chosen before the level. Until it is over, a mask may lie over the board.</summary>
    private void UseStartThunder()
    {
        if (!GameControl.I.IsUseGameStarThunder)
            return;
        GameControl.I.IsUseGameStarThunder = false;
        CustomReportManager.Instance.ReporrtItemCost((int)PropType.Thunder);
        Routine.Run(async stop =>
        {
            await Wait.Seconds(StartThunderDelay, stop: stop);
            await Wait.Until(() => Slots.Cantouch, stop);
            PropMessages.UseThunder.Send(new PropWish(IsFree: false));
            MsgDispatcher.SendMessage(GameEvent.Close_MagnetMask);
        }, GameControl.I.Run);
    }

    /// <summary>Calls once, when the row holds so many objects.</summary>
    private static void WaitForRow(Action? call, int count) => Slots.addItemAction = () =>
    {
        if (Slots.Row.Items.Count != count)
            return;
        Slots.addItemAction = null;
        call?.Invoke();
    };

    private void Measure(IReadOnlyList<Vector3> corners)
    {
        _undo.Measure(corners);
        _overlay.Align();
        // The slots may have moved.
        Slots.SortItem();
    }

    /// <summary>From a point of the board to the meter of the play screen.</summary>
    private void FlyStar(Vector3 point)
    {
        if (GameFrameEntry.GetModule<UIModule>().GetUI<GamePlayUI>() is { } screen)
            screen.playStarEffect_Thunder(_overlay.PlaceOn(screen.sceneObject, point));
    }

    private void Revive()
    {
        _undo.TakeBack(RevivedItems);
        Slots.Reopen();
    }

    /// <summary>The clock ran out just when the last object had gone: that is a win.</summary>
    private void CheckEmptyBoard()
    {
        if (_container.Children.Count > 0)
            return;
        GameControl.I.GameState = GameState.Gaming;
        ViewQueneManager.Instance.Close<TimeoutUI>();
        GameControl.I.OnGameSuccess();
    }

    /// <summary>Whoever wins without props gets harder levels.</summary>
    private void AdjustDifficulty()
    {
        var player = Models.Get<GameModel>();
        if (_propChanges == 0)
            player.DynamicHardLevel++;
        else if (player.DynamicHardLevel > 0)
            player.DynamicHardLevel--;
        _propChanges = 0;
    }
}
