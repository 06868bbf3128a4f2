using System.Numerics;
using Brevonet;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>Coordinates props on the board. Each prop has its own action, which listens for its messages.</summary>
public sealed class PropAction3D(GameContent content, BoardOverlay overlay, Node container, Node inRow) : Component
{
    private const float StartThunderDelay = 2;
    private const int EffectOrder = 1000;

    private static readonly PerGame<PropAction3D?> Current = new(() => null);

    private bool _isFirstAttempt = true;

    public static PropAction3D? Instance => Current.Value.OrNull();
    public GamePlayUI? GamePlayUI => Windows.GetUI<GamePlayUI>();
    public Camera UICamera => Windows.UICamera;
    public UiNode? RectTransform_GamePlayUI => GamePlayUI?.sceneObject;

    public void PlayEffect(int effect, Vector3 point) => GameFrameEntry.GetModule<EffectModule>().Show(
        effect, overlay.PlaceOn(overlay.Root, point), overlay.Root, (int)UiLayer.UIPopup, EffectOrder);

    public void ShakePanel(float strength) => content.Panel.Shake(strength);

    public Vector3 CalWorldPositionToLocalRect(UiNode? rect, Vector3 point) => overlay.PlaceOn(rect ?? RectTransform_GamePlayUI ?? overlay.Root, point);

    /// <summary>Calculates the parent's angles that give its child the target angles.</summary>
    public static Vector3 GetParentRot(Node child, Node parent, Vector3 target) =>
        Turning.ToAngles(Turning.FromAngles(target) * Quaternion.Inverse(child.Rotation) * parent.Rotation);

    // From the second attempt in a scene on, helpers are offered first, while the level is paused.
    public void onGameRestart(object[] args)
    {
        foreach (var item in inRow.All<Item>(inactive: true))
            ResourceManager.Instance.RecycleItemResource(item.Node);
        Slots.onGameRestart();

        var isFirst = _isFirstAttempt;
        _isFirstAttempt = false;
        var player = Player;
        if (isFirst)
            UseStartThunder();
        else if (player.CurLevel > 1 || !player.GetDesignMode())
            Windows.Show<FreeMagnetUI>().CloseAction += UseStartThunder;
    }

    protected override void OnAdded()
    {
        Current.Value = this;
        Slots.Init(content.Panel.Slots, inRow, container);
        var undo = Node.Add(new UndoAction(container));
        Node.Add(new HintAction(container, undo.Returning));
        Node.Add(new FanAction(container));
        Node.Add(new ThunderAction(container));
        Node.Add(new ClockAction());
        Node.Add(new IceAction());
        Node.Add(new Difficulty());
        Node.Add(new HardLevel(container));

        this.Listen(LevelMessages.Restarted, () => onGameRestart([]));
        this.Listen(LevelMessages.CheckWin, Slots.CheckGameSuccess);
        this.Listen(LevelMessages.StarFlies, star => FlyStar(star.From));
        this.Listen(LevelMessages.FlyThunderStar, star => FlyStar(star.From));
        this.Listen(PropMessages.Granted, Grant);
        this.Listen(PropMessages.RestTips, Slots.SetTipIntervalReset);
        this.Listen(PropMessages.AwaitRow, wait => AwaitRow(wait.Then, wait.Count));
        this.Listen(PropMessages.FirecrackerFound, CountFirecracker);
        // The slots have moved, so move their contents.
        this.Listen(BoardMessages.Measured, _ => Slots.SortItem());
        Routine.Run(CountSeconds, this);
        Node.Add(new TestKeys());
        onGameRestart([]);
    }

    private void CountFirecracker()
    {
        GameControl.I.FirecrackersCount++;
        GamePlayUI?.ShowFirecrackers();
    }

    private static async Task CountSeconds(CancellationToken stop)
    {
        while (true)
        {
            await Wait.Seconds(1, stop: stop);
            Slots.SetTip();
        }
    }

    // Triggers a free prop. The magnet has no effect on the board. Undo also works while the level is paused, because it frees places in a full slot
    // row.
    private static void Grant(PropType prop)
    {
        if (GameControl.I.GameState == GameState.GameWin)
            return;
        var free = new PropWish(IsFree: true);
        switch (prop)
        {
            case PropType.CLOCK: PropMessages.UseClock.Send(free); break;
            case PropType.ICE: PropMessages.UseIce.Send(); break;
            case PropType.NOTICE: WhenPlaying(() => PropMessages.UseHint.Send(free)); break;
            case PropType.BACK: PropMessages.UseFreeUndo.Send(); break;
            case PropType.Fan: WhenPlaying(() => PropMessages.UseFan.Send(free)); break;
            case PropType.Thunder: WhenPlaying(() => PropMessages.UseFreeThunder.Send(free)); break;
        }
    }

    // Uses the lightning chosen before the level, then uncovers the board.
    private static void UseStartThunder()
    {
        if (!GameControl.I.IsUseGameStarThunder)
            return;
        GameControl.I.IsUseGameStarThunder = false;
        CustomReportManager.Instance.ReporrtItemCost((int)PropType.Thunder);
        Delay.Call(GameControl.I.Run, StartThunderDelay, () => WhenPlaying(() =>
        {
            PropMessages.UseThunder.Send(new PropWish(IsFree: false));
            LevelMessages.UncoverBoard.Send();
        }));
    }

    // Waits until the level continues. The player may pause between his tap and the effect.
    private static void WhenPlaying(Action act) => Routine.Run(async stop =>
    {
        if (!Slots.Cantouch)
            await Wait.Until(() => Slots.Cantouch, stop);
        act();
    }, GameControl.I.Run);

    // Runs an action once, when the slot row contains this number of toys.
    private static void AwaitRow(Action? then, int count) => Slots.addItemAction = () =>
    {
        if (Slots.Row.Items.Count != count)
            return;
        Slots.addItemAction = null;
        then?.Invoke();
    };

    private void FlyStar(Vector3 point)
    {
        if (GamePlayUI is { } screen)
            screen.playStarEffect_Thunder(CalWorldPositionToLocalRect(screen.sceneObject, point));
    }
}
