using System.Numerics;
using Brevonet;
using Diorama.Ui;

namespace Ternalis;

// Members for outside callers. The game itself doesn't use them.
public sealed partial class GameControl
{
    public void AddStarCount(int count) => StarCount += count;

    public bool Get_IsPaused() => Player.IsPaused;

    public void Set_IsPaused(bool paused) => Player.IsPaused = paused;

    public UiNode mainUIRoot => UIModule.GetUINode(EUINode.UIMain);

    public UiNode windowUIRoot => UIModule.GetUINode(EUINode.UIWindow);

    public UiNode LoadUIRoot => UIModule.GetUINode(EUINode.UIAlert); // for loading screens, above everything that can be tapped

    public UiNode uiRoot => Windows.UIRoot;

    public void AddProp(int id, int count) => new Reward((PropType)id, count).Give();

    public void OnRoll(float multiplier, bool won, int coins)
    {
        if (won)
            Player.CoinChange(true, (int)((multiplier - 1) * coins)); // the basic prize has already been paid
    }

    public bool GetADSorPayModel() => Player.GetADSorPayModel();

    public bool ChangeCoin(int kind, int amount) => Player.CoinChange(kind == 1, amount); // 1 adds, 0 spends

    public int GetAdsTypeState() => (int)Player.ADSstate;

    /// <summary>True if the offer's current phase is over.</summary>
    public bool CheckEfficacyADTime() => NoAdsOffer.IsPhaseOver;

    public int Ticks_M => (int)TimeUtil.severTime; // seconds of the server's clock

    public int TestTime => NoAdsOffer.Phase; // length of the offer's current phase in seconds

    public void TryGetRankData() { }

    public void CheckMatchFinishActivity() { }

    public bool TryShowRegisterUI() => Player.ISShowRegisterTime();

    public Vector3 StarPos { get => _places.Find() ?? default; set => _places.Set(value); }

    public Vector3 BuildStarPos { get => _places.Find() ?? default; set => _places.Set(value); }

    public Vector3 BuildStarBgPos { get => _places.Find() ?? default; set => _places.Set(value); }

    public Vector3 CenterPos => CoinPos with { X = 0 };

    public int GetOrSet_ContinuousSignDay(int value) => value == 0 ? Player.ContinuousSignDay : Player.ContinuousSignDay = value;

    public bool Get_RegesterState() => Player.IsRegester;

    public void GoBackHomeUI_UnActive() => GoHome(PopMomentType.BackHome_UnActive);

    public bool IsFailPrepare // reading it resets it to false
    {
        get
        {
            var value = field;
            field = false;
            return value;
        }
        set;
    }

    public void ChangeTL(float hours) => Player.AddInfiniteHp(hours * 3600); // of unlimited lives
}
