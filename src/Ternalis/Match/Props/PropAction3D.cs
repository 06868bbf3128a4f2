using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>
/// The board's side of the props. What each of them does is in an action of its own, which listens for its own messages; this class begins the
/// attempts, hands free props on, and shows effects over the board.
/// </summary>
/// <param name="container">Holds what lies on the board.</param>
/// <param name="inRow">Holds what has left it for the row.</param>
public sealed class PropAction3D(GameContent content, BoardOverlay overlay, Node container, Node inRow) : Component
{
    private const float StartThunderDelay = 2;
    private const int EffectOrder = 1000;

    private static readonly PerGame<PropAction3D?> Current = new(() => null);

    private bool _isFirstAttempt = true;

    public static PropAction3D? Instance => Current.Value.OrNull();

    /// <summary>Null while the play screen isn't open.</summary>
    public GamePlayUI? GamePlayUI => Windows.GetUI<GamePlayUI>();

    public UiNode? RectTransform_GamePlayUI => GamePlayUI?.sceneObject;

    /// <summary>Shows an effect of the interface over a point of the board.</summary>
    public void PlayEffect(int effect, Vector3 point) => GameFrameEntry.GetModule<EffectModule>().Show(
        effect, overlay.PlaceOn(overlay.Root, point), overlay.Root, (int)UiLayer.UIPopup, EffectOrder);

    /// <summary>Lets the plate with the slots tremble.</summary>
    public void ShakePanel(float strength) => content.Panel.Shake(strength);

    /// <summary>Where a point of the board is seen, in the measures of an element; without one, of the play screen.</summary>
    public Vector3 CalWorldPositionToLocalRect(UiNode? rect, Vector3 point) => overlay.PlaceOn(rect ?? RectTransform_GamePlayUI ?? overlay.Root, point);

    /// <summary>The angles that a parent needs for its child to have the wanted ones.</summary>
    public static Vector3 GetParentRot(Node child, Node parent, Vector3 target) =>
        Turning.ToAngles(Turning.FromAngles(target) * Quaternion.Inverse(child.Rotation) * parent.Rotation);

    /// <summary>A new attempt. All but the first one in a scene begin with an offer of props, for which play waits.</summary>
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
        // The slots have moved, and the row follows them.
        this.Listen(BoardMessages.Measured, _ => Slots.SortItem());
        Routine.Run(CountSeconds, this);
        if (MineGameConst.Instance.IsTest)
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

    /// <summary>Lets a free prop act. The magnet has no effect on the board. The undo also acts while the level is held: it opens a full row again.</summary>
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

    /// <summary>Uses the thunder that was chosen before the level, and takes away the mask that covers the board meanwhile.</summary>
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

    /// <summary>A pause may begin between the player's tap and its effect, which must not be lost.</summary>
    private static void WhenPlaying(Action act) => Routine.Run(async stop =>
    {
        if (!Slots.Cantouch)
            await Wait.Until(() => Slots.Cantouch, stop);
        act();
    }, GameControl.I.Run);

    /// <summary>Calls once, when the row holds so many objects.</summary>
    private static void AwaitRow(Action? then, int count) => Slots.addItemAction = () =>
    {
        if (Slots.Row.Items.Count != count)
            return;
        Slots.addItemAction = null;
        then?.Invoke();
    };

    /// <summary>From a point of the board to the meter of the play screen.</summary>
    private void FlyStar(Vector3 point)
    {
        if (GamePlayUI is { } screen)
            screen.playStarEffect_Thunder(CalWorldPositionToLocalRect(screen.sceneObject, point));
    }
}
