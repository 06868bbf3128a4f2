using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Flags and small values shared by the controller, the board and the windows, some of them saved.</summary>
public sealed partial class GameModel
{
    // Sprites in the atlas "skin".
    private static readonly string[] Skin = ["bg", "jdt_d", "jdt", "anniu_ks", "jt", "xz_d", "db_d", "sz", "tl", "jb", "anniu_gm", "bx_d", "bxjdt_d", "bxjdt_gk"];

    private bool _isShowSpecialLevelUI = true;

    /// <summary>Kept for callers. The game doesn't read it.</summary>
    public bool isFirstLoad { get; set; } = true;

    public bool IsPaused { get; set; }
    public bool HasPlayedGame { get; set; }

    /// <summary>Props chosen before the level.</summary>
    public bool UseStart { get; set; }
    public bool USE_MAGNET { get; set; }
    public bool USE_CLOCK { get; set; }

    /// <summary>True when the bar for the free thunder is full.</summary>
    public bool freeThunder { get; set; }

    /// <summary>Consecutive wins, counted for the rating request.</summary>
    public int EvaluateContinueLevelCount { get; set; }
    public int EvaluateContinuePickerNumber { get; set; }

    /// <summary>After being set to false, it returns false once and then true again.</summary>
    public bool IsShowSpecialLevelUI { get => ReadOnce(ref _isShowSpecialLevelUI); set => _isShowSpecialLevelUI = value; }

    /// <summary>Area that the play screen leaves for the board, in pixels: top, bottom, left and right edge, and the bar below.</summary>
    public Vector2[] GameArea { get; set; } = [];

    /// <summary>Positions of the board's four walls.</summary>
    public Vector3[] GameWall { get; set; } = new Vector3[4];

    /// <summary>Home screen sprites by name. Filled by <see cref="SetMainTexture"/>.</summary>
    public Dictionary<string, Sprite> mainDic { get; } = [];

    /// <summary>Always empty.</summary>
    public List<PropType> UnlockedProps { get; } = [];

    /// <summary>Places on the board that a scene can set. Objects are moved between them during a pause.</summary>
    public Node? ExitTriggerTrans { get; set; }
    public Node? LeftPos { get; set; }
    public Node? RighPos { get; set; }
    public List<Item> gameModel_itemList { get; } = [];

    /// <summary>The last object added to the board in the first level.</summary>
    public Node? curobj { get; set; }

    public float ScreenWidth => View.Width;
    public float ScreenHeight => View.Height;

    public int CurDayOverLevels { get => data.CurDayOverLevels; set => Save(ref data.CurDayOverLevels, value); }

    /// <summary>Play time today in milliseconds.</summary>
    public long TotalGameDuration { get => data.TotalGameDuration; set => data.TotalGameDuration = value; }
    public bool FinishEvaluateGameDuration { get => data.FinishEvaluateGameDuration; set => Save(ref data.FinishEvaluateGameDuration, value); }
    public string LastGameTimeTicks { get => data.LastGameTimeTicks; set => Save(ref data.LastGameTimeTicks, value); }
    public string ModelFullText { get => data.modelFullText; set => Save(ref data.modelFullText, value); }

    public int LastShowGrifOpenUILeveL { get => data.lastShowGrifOpenUILeveL; set => Save(ref data.lastShowGrifOpenUILeveL, value); }

    /// <summary>Whether each prop has been explained.</summary>
    public bool MagnetTipBool { get => data.magnetTipBool; set => Save(ref data.magnetTipBool, value); }
    public bool ClockTipBool { get => data.clockTipBool; set => Save(ref data.clockTipBool, value); }
    public bool NoticeTipBool { get => data.noticeTipBool; set => Save(ref data.noticeTipBool, value); }
    public bool BackTipBool { get => data.backTipBool; set => Save(ref data.backTipBool, value); }
    public bool FanTipBool { get => data.fanTipBool; set => Save(ref data.fanTipBool, value); }
    public bool ThunderTipBool { get => data.thunderTipBool; set => Save(ref data.thunderTipBool, value); }

    /// <summary>Whether falling objects and clouds have been explained.</summary>
    public bool FallTipBool { get => data.fallTipBool; set => Save(ref data.fallTipBool, value); }
    public bool ShelterTipBool { get => data.shelterTipBool; set => Save(ref data.shelterTipBool, value); }

    /// <summary>Gifts that are waiting at home: the one for returning players, and the flip cards.</summary>
    public bool HasReturnGift { get => data.returnGiftWaits; set => Save(ref data.returnGiftWaits, value); }
    public bool HasFlipCards { get => data.flipCardsWait; set => Save(ref data.flipCardsWait, value); }

    /// <summary>Number of days signed in without a gap, and the last of these days.</summary>
    public int ContinuousSignDay { get => data._cntinuousSignDay; set => Save(ref data._cntinuousSignDay, value); }
    public int SignDay_Lock { get => data._SignDay_Lock; set => Save(ref data._SignDay_Lock, value); }

    public void SetMainTexture(ResourcesInfo info)
    {
        if (mainDic.Count > 0 || info.mainObject is not Atlas atlas)
            return;
        foreach (var name in Skin)
            if (atlas.Get(name) is { } sprite)
                mainDic[name] = sprite;
    }
}
