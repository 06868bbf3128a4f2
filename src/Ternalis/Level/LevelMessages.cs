using System.Numerics;
using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <param name="Combo">Length of the current combo.</param>
/// <param name="From">A point on the board.</param>
public readonly record struct StarFlight(int Combo, Vector3 From);

/// <param name="Board">Parent of the toys.</param>
public readonly record struct FirstLesson(Node Board, Camera Camera);

/// <param name="Sender">Ignored.</param>
/// <param name="From">A point on the board.</param>
public readonly record struct ThunderStar(object? Sender, Vector3 From);

public static class LevelMessages
{
    /// <summary>Sent before a new attempt. <see cref="Restarted"/> follows.</summary>
    public static readonly Message Restarting = new(GameEvent.Refresh_Game);
    public static readonly Message Restarted = new(GameEvent.RestartGame);
    public static readonly Message WentHome = new(GameEvent.GoBackHome);
    public static readonly Message Won = new(GameEvent.OnGameSuccess);
    public static readonly Message TimedOut = new(GameEvent.OnGameTimeout);

    /// <summary>Sent when the player has paid to continue after running out of time or with a full slot row.</summary>
    public static readonly Message TimeBought = new(GameEvent.ADD_TIME);
    public static readonly Message Revived = new(GameEvent.Revive);

    /// <summary>Sent when the player has bought an undo for a full slot row, or has refused it.</summary>
    public static readonly Message UndoBought = new(GameEvent.BUYPROPUI_REVIVE);
    public static readonly Message UndoRefused = new(GameEvent.BUYPROPUI_FAIL);

    /// <summary>True when the program loses the focus, false when it gets it back.</summary>
    public static readonly Message<bool> FocusLost = new(GlobalEventType.GamePause);

    /// <summary>Closes the window that waits for a tap before the level continues.</summary>
    public static readonly Message PlayOn = new(GameEvent.CloseGameMaskUI);

    /// <summary>Limits taps on the play screen to the board, or allows all again.</summary>
    public static readonly Message Mask = new(GameEvent.GamePlay_OpenMask);
    public static readonly Message Unmask = new(GameEvent.GamePlay_CloseMask);

    /// <summary>Checks whether the board is empty. If so, the level is won even if the time is up.</summary>
    public static readonly Message CheckWin = new(GameEvent.CheckGameSuccess);

    /// <summary>Starts or stops the clock without pausing the level.</summary>
    public static readonly Message<bool> RunClock = new(GameEvent.SetGameTimeRunning);

    /// <summary>Blocks or unblocks the board.</summary>
    public static readonly Message CoverBoard = new(GameEvent.Open_MagnetMask);
    public static readonly Message UncoverBoard = new(GameEvent.Close_MagnetMask);

    /// <summary>Sent when groups of these kinds have been cleared, and again when the player can see it.</summary>
    public static readonly Message<List<string>> Cleared = new(GameEvent.ITEM_REMOVED);
    public static readonly Message<List<string>> ShowCleared = new(GameEvent.UPDATE_TARGET_ITEM_NUM);

    /// <summary>Sent when the counters of collected objects have changed.</summary>
    public static readonly Message CoinFound = new(GameEvent.UPDATE_COIN_COLLECT_NUM);
    public static readonly Message FindTaken = new(GameEvent.UPDATE_MODEL_COLLECT_NUM);

    /// <summary>Length of the current combo as shown to the player; -1 when it ends.</summary>
    public static readonly Message<int> Combo = new(GameEvent.COMBO_TRIGGERED);
    public static readonly Message ComboOver = new(GameEvent.COMBO_TIMEOUT);
    public static readonly Message HoldCombo = new(GameEvent.StopComboFill);
    public static readonly Message ReleaseCombo = new(GameEvent.ResumeComboFill);

    /// <summary>Sent when a toy has left the board for the slot row, also if a helper took it or it fell in.</summary>
    public static readonly Message Picked = new(GameEvent.AddLittleFill);

    /// <summary>Charges the lightning a little.</summary>
    public static readonly Message LoadLightning = new(GameEvent.ComboThunder);
    public static readonly Message UnloadLightning = new(GameEvent.CostFreeThunder);

    public static readonly Message<StarFlight> StarFlies = new(GameEvent.FLY_STAR);

    /// <summary>Sends a star to the lightning without a combo.</summary>
    public static readonly Message<ThunderStar> FlyThunderStar = new(GameEvent.Fly_ThunderStar);

    public static readonly Message<FirstLesson> Teach = new(GameEvent.LeadLevelOne);
}
