namespace Ternalis;

/// <summary>Data of <see cref="PlayerModel"/>. Times are Unix seconds as text.</summary>
public sealed class PlayerData
{
    public int hpValue;
    public string infiniteEndTime = "";

    /// <summary>"0" if all lives are there.</summary>
    public string hpRecoveryTime = "";

    public bool hp_Share_Speed;
    public bool hp_VIP_Speed;
}

/// <summary>The same times as numbers.</summary>
public sealed class LongJsonData
{
    public long infiniteEndTime;
    public long hpRecoveryTime;
}
