using System.Numerics;
using Brevonet;

namespace Ternalis;

/// <summary>Combos and the stars that they earn; the stars of a win.</summary>
public sealed partial class GameControl
{
    private const int ComboOver = -1;
    private const int MostWinStars = 3;

    private int _comboCount;
    private int _winStars;

    /// <summary>Stars earned by combos in this attempt.</summary>
    public int StarCount { get; set; }

    /// <summary>Things of the festival picked up in this attempt.</summary>
    public int FirecrackersCount { get; set; }

    private static SettingConfig Settings => ConfigMgr.Instance.settingConfig;

    /// <summary>Another three have gone. The n-th of a chain earns n stars, up to a limit.</summary>
    /// <param name="reset">The chain is over instead.</param>
    public void OnComboTrigger(bool reset)
    {
        if (!reset)
        {
            _comboCount++;
            StarCount += Math.Min(_comboCount, Settings.Combo_Reward);
        }
        MsgDispatcher.SendMessage(GameEvent.COMBO_TRIGGERED, reset ? ComboOver : Math.Min(_comboCount, Settings.MAX_COMBO));
    }

    public void OnComboTimeout()
    {
        _comboCount = 0;
        OnComboTrigger(true);
    }

    public void AddStarCount(int count) => StarCount += count;

    /// <summary>1 to 3, by the time that is left. After a win it is the win's.</summary>
    public int GetWinStarCount() => _winStars > 0 ? _winStars : CountWinStars();

    public void SendFlyStarMessage(Vector3 point)
    {
        if (Player.CurLevel != 1)
            MsgDispatcher.SendMessage(GameEvent.FLY_STAR, _comboCount, point);
    }

    private int CountWinStars()
    {
        if (GameDuration <= 0 || Player.CurLeveCfg.duration <= 0)
            return MostWinStars;
        return GameProgressTime * 3 > GameDuration * 2 ? 3 : GameProgressTime * 3 > GameDuration ? 2 : 1;
    }

    private void ResetCombo() => _comboCount = StarCount = 0;
}
