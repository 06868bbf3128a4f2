using System.Numerics;
using Diorama.Scenes;

namespace Ternalis;

public sealed partial class GameModel
{
    public bool IsPaused { get; set; }
    public bool HasPlayedGame { get; set; }

    // Props chosen before the level.
    public bool UseStart { get; set; }
    public bool USE_CLOCK { get; set; }

    public bool freeThunder { get; set; } // the bar for the free thunder is full

    public int EvaluateContinueLevelCount { get; set; } // consecutive wins, for the rating request
    public int EvaluateContinuePickerNumber { get; set; }

    // The area that the play screen leaves for the board, in pixels: top, bottom, left and right edge, and the bar below.
    public Vector2[] GameArea { get; set; } = [];

    public Vector3[] GameWall { get; set; } = new Vector3[4];

    // Places on the board that a scene can set. Objects are moved between them during a pause.
    public Node? ExitTriggerTrans { get; set; }
    public Node? LeftPos { get; set; }
    public Node? RighPos { get; set; }
    public List<Item> gameModel_itemList { get; } = [];

    public Node? curobj { get; set; } // the last object added to the board in the first level

    public int CurDayOverLevels { get => data.CurDayOverLevels; set => Save(ref data.CurDayOverLevels, value); }

    public long TotalGameDuration { get => data.TotalGameDuration; set => data.TotalGameDuration = value; }
    public bool FinishEvaluateGameDuration { get => data.FinishEvaluateGameDuration; set => Save(ref data.FinishEvaluateGameDuration, value); }
    public string LastGameTimeTicks { get => data.LastGameTimeTicks; set => Save(ref data.LastGameTimeTicks, value); }

    public int LastShowGrifOpenUILeveL { get => data.lastShowGrifOpenUILeveL; set => Save(ref data.lastShowGrifOpenUILeveL, value); }

    // Whether each helper, falling objects and clouds have been explained. The magnet's stands for the lightning, and the lightning's for ice.
    public bool MagnetTipBool { get => data.magnetTipBool; set => Save(ref data.magnetTipBool, value); }
    public bool ClockTipBool { get => data.clockTipBool; set => Save(ref data.clockTipBool, value); }
    public bool NoticeTipBool { get => data.noticeTipBool; set => Save(ref data.noticeTipBool, value); }
    public bool BackTipBool { get => data.backTipBool; set => Save(ref data.backTipBool, value); }
    public bool FanTipBool { get => data.fanTipBool; set => Save(ref data.fanTipBool, value); }
    public bool ThunderTipBool { get => data.thunderTipBool; set => Save(ref data.thunderTipBool, value); }
    public bool FallTipBool { get => data.fallTipBool; set => Save(ref data.fallTipBool, value); }
    public bool ShelterTipBool { get => data.shelterTipBool; set => Save(ref data.shelterTipBool, value); }

    public bool HasReturnGift { get => data.returnGiftWaits; set => Save(ref data.returnGiftWaits, value); }
    public bool HasFlipCards { get => data.flipCardsWait; set => Save(ref data.flipCardsWait, value); }

    // Days signed in without a gap, and the last of them.
    public int ContinuousSignDay { get => data._cntinuousSignDay; set => Save(ref data._cntinuousSignDay, value); }
    public int SignDay_Lock { get => data._SignDay_Lock; set => Save(ref data._SignDay_Lock, value); }
}
