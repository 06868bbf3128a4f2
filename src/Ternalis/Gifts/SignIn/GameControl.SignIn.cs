using Brevonet.Console;
using Ternalis.UI.MainMenu;

namespace Ternalis;

// The daily gift grows from day to day; missing a day restarts the week. Days are counted in UTC on the game clock.
public sealed partial class GameControl
{
    private const int DaysOfWeek = 7;

    // Unix seconds. Smaller values mean that the game clock has not been set yet.
    private const int ClockIsSet = 100;

    public bool IsSignInDue => Player.CurLevel >= Consts.SignLevel && TimeUtil.severTime > ClockIsSet && GameDay.IsNew(TimeUtil.TheTrueDay(), Player.SignDay_Lock);

    public int GetOrSet_SignDay_Lock(int value) => value == 0 ? Player.SignDay_Lock : Player.SignDay_Lock = value; // the day of the last gift

    public void Sign_Init() // restarts the row of days today
    {
        GetOrSet_SignDay_Lock(TimeUtil.TheTrueDay() - 1); // as if yesterday's gift had been taken, so that today's is given
        Player.ContinuousSignDay = 0;
        RefreshSignDay_Lock();
    }

    /// <summary>Gives today's gift if it hasn't been taken yet.</summary>
    public void RefreshSignDay_Lock()
    {
        if (Player.CurLevel < Consts.SignLevel)
        {
            NLogger.Log("签到等级不够");
            return;
        }
        if (TimeUtil.severTime <= ClockIsSet)
            return;

        NLogger.Log("进入签到");
        var today = TimeUtil.TheTrueDay();
        switch (today - Player.SignDay_Lock)
        {
            case 0:
                NLogger.Log("签到失败");
                break;
            case 1:
                GetOrSet_SignDay_Lock(today);
                Player.ContinuousSignDay++;
                ShowSignUI();
                NLogger.Log("签到成功");
                break;
            // The last sign-in happened while the clock was ahead, so the row of days starts again.
            case > 1 or < -1:
                Sign_Init();
                NLogger.Log("签到成功");
                break;
        }
    }

    public SignConfigConfig? GetSignData(int day)
    {
        var gifts = ConfigMgr.Instance.dicSignConfig;
        // After the table's last day it starts again at the first.
        return gifts.Count > 0 && day % gifts.Count is var place ? gifts.GetValueOrDefault(place == 0 ? DaysOfWeek : place) : null;
    }

    public void ShowSignUI()
    {
        if (GetSignData(Player.ContinuousSignDay) is { } gift)
            SignUI.Open(gift);
    }
}
