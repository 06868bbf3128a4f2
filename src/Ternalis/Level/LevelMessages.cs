using System.Numerics;
using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

public readonly record struct StarFlight(int Combo, Vector3 From); // from a point on the board

public readonly record struct FirstLesson(Node Board, Camera Camera);

public readonly record struct ThunderStar(object? Sender, Vector3 From); // the sender is ignored

public static class LevelMessages
{
    public static readonly Message Restarting = new(GameEvent.Refresh_Game); // Restarted follows
    public static readonly Message Restarted = new(GameEvent.RestartGame);
    public static readonly Message WentHome = new(GameEvent.GoBackHome);
    public static readonly Message Won = new(GameEvent.OnGameSuccess);
    public static readonly Message TimedOut = new(GameEvent.OnGameTimeout);
    public static readonly Message TimeBought = new(GameEvent.ADD_TIME); // the player has paid to continue after running out of time
    public static readonly Message Revived = new(GameEvent.Revive); // the level continues after a full slot row
    public static readonly Message UndoBought = new(GameEvent.BUYPROPUI_REVIVE); // for a full slot row
    public static readonly Message UndoRefused = new(GameEvent.BUYPROPUI_FAIL);
    public static readonly Message<bool> FocusLost = new(GlobalEventType.GamePause); // false when the program gets it back
    public static readonly Message PlayOn = new(GameEvent.CloseGameMaskUI); // closes the window that waits for a tap before the level continues
    public static readonly Message Mask = new(GameEvent.GamePlay_OpenMask); // limits taps on the play screen to the board
    public static readonly Message Unmask = new(GameEvent.GamePlay_CloseMask);
    public static readonly Message CheckWin = new(GameEvent.CheckGameSuccess); // an empty board wins, even if the time is up
    public static readonly Message<bool> RunClock = new(GameEvent.SetGameTimeRunning); // without pausing the level
    public static readonly Message CoverBoard = new(GameEvent.Open_MagnetMask);
    public static readonly Message UncoverBoard = new(GameEvent.Close_MagnetMask);
    public static readonly Message<List<string>> Cleared = new(GameEvent.ITEM_REMOVED);
    public static readonly Message<List<string>> ShowCleared = new(GameEvent.UPDATE_TARGET_ITEM_NUM); // now the player can see it
    public static readonly Message CoinFound = new(GameEvent.UPDATE_COIN_COLLECT_NUM);
    public static readonly Message FindTaken = new(GameEvent.UPDATE_MODEL_COLLECT_NUM);
    public static readonly Message<int> Combo = new(GameEvent.COMBO_TRIGGERED); // its length as shown to the player; -1 when it ends
    public static readonly Message ComboOver = new(GameEvent.COMBO_TIMEOUT);
    public static readonly Message HoldCombo = new(GameEvent.StopComboFill);
    public static readonly Message ReleaseCombo = new(GameEvent.ResumeComboFill);
    public static readonly Message Picked = new(GameEvent.AddLittleFill); // also if a helper took the toy or it fell in
    public static readonly Message LoadLightning = new(GameEvent.ComboThunder);
    public static readonly Message UnloadLightning = new(GameEvent.CostFreeThunder);
    public static readonly Message<StarFlight> StarFlies = new(GameEvent.FLY_STAR);
    public static readonly Message<ThunderStar> FlyThunderStar = new(GameEvent.Fly_ThunderStar); // to the lightning, without a combo
    public static readonly Message<FirstLesson> Teach = new(GameEvent.LeadLevelOne);
}
