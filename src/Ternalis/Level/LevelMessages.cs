using System.Numerics;
using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <param name="Combo">The length of the present chain.</param>
/// <param name="From">A point of the board.</param>
public readonly record struct StarFlight(int Combo, Vector3 From);

/// <param name="Board">Holds the objects.</param>
public readonly record struct FirstLesson(Node Board, Camera Camera);

/// <param name="Sender">Not read.</param>
/// <param name="From">A point of the board.</param>
public readonly record struct ThunderStar(object? Sender, Vector3 From);

/// <summary>What the parts of a level tell each other.</summary>
public static class LevelMessages
{
    /// <summary>Another attempt is about to begin. <see cref="Restarted"/> follows.</summary>
    public static readonly Message Restarting = new(GameEvent.Refresh_Game);
    public static readonly Message Restarted = new(GameEvent.RestartGame);
    public static readonly Message WentHome = new(GameEvent.GoBackHome);
    public static readonly Message Won = new(GameEvent.OnGameSuccess);
    public static readonly Message TimedOut = new(GameEvent.OnGameTimeout);

    /// <summary>The player has paid for going on, with the time up or with the row full.</summary>
    public static readonly Message TimeBought = new(GameEvent.ADD_TIME);
    public static readonly Message Revived = new(GameEvent.Revive);

    /// <summary>An undo was bought for the full row, which the play screen uses at once; or the player wants none.</summary>
    public static readonly Message UndoBought = new(GameEvent.BUYPROPUI_REVIVE);
    public static readonly Message UndoRefused = new(GameEvent.BUYPROPUI_FAIL);

    /// <summary>The program has lost the focus (true) or got it back.</summary>
    public static readonly Message<bool> FocusLost = new(GlobalEventType.GamePause);

    /// <summary>Closes the window that waits for a tap before play goes on.</summary>
    public static readonly Message PlayOn = new(GameEvent.CloseGameMaskUI);

    /// <summary>Nothing but the board can be tapped on the play screen, or all again.</summary>
    public static readonly Message Mask = new(GameEvent.GamePlay_OpenMask);
    public static readonly Message Unmask = new(GameEvent.GamePlay_CloseMask);

    /// <summary>Asks whether the board is empty, for then the level is won even though the time is up.</summary>
    public static readonly Message CheckWin = new(GameEvent.CheckGameSuccess);

    /// <summary>Lets the time go on, or holds it alone.</summary>
    public static readonly Message<bool> RunClock = new(GameEvent.SetGameTimeRunning);

    /// <summary>The player can only watch for a moment, and then play again.</summary>
    public static readonly Message CoverBoard = new(GameEvent.Open_MagnetMask);
    public static readonly Message UncoverBoard = new(GameEvent.Close_MagnetMask);

    /// <summary>A group of each of these kinds is cleared, and a moment later all can see it.</summary>
    public static readonly Message<List<string>> Cleared = new(GameEvent.ITEM_REMOVED);
    public static readonly Message<List<string>> ShowCleared = new(GameEvent.UPDATE_TARGET_ITEM_NUM);

    /// <summary>Coins and finds that were picked are on the controller's counters.</summary>
    public static readonly Message CoinFound = new(GameEvent.UPDATE_COIN_COLLECT_NUM);
    public static readonly Message FindTaken = new(GameEvent.UPDATE_MODEL_COLLECT_NUM);

    /// <summary>The length of the present chain as players see it; -1: it is over.</summary>
    public static readonly Message<int> Combo = new(GameEvent.COMBO_TRIGGERED);
    public static readonly Message ComboOver = new(GameEvent.COMBO_TIMEOUT);
    public static readonly Message HoldCombo = new(GameEvent.StopComboFill);
    public static readonly Message ReleaseCombo = new(GameEvent.ResumeComboFill);

    /// <summary>An object has left the board for the row.</summary>
    public static readonly Message Picked = new(GameEvent.AddLittleFill);

    /// <summary>Loads the lightning a little.</summary>
    public static readonly Message LoadLightning = new(GameEvent.ComboThunder);
    public static readonly Message UnloadLightning = new(GameEvent.CostFreeThunder);

    public static readonly Message<StarFlight> StarFlies = new(GameEvent.FLY_STAR);

    /// <summary>Lets a star fly to the lightning without a combo.</summary>
    public static readonly Message<ThunderStar> FlyThunderStar = new(GameEvent.Fly_ThunderStar);

    public static readonly Message<FirstLesson> Teach = new(GameEvent.LeadLevelOne);
}
