namespace Ternalis;

/// <summary>What <see cref="PlayerModel"/> keeps. Times are Unix seconds, as text.</summary>
public sealed class PlayerData
{
    public int hpValue;
    public string infiniteEndTime = "";

    /// <summary>"0": no life is due.</summary>
    public string hpRecoveryTime = "";

    public bool hp_Share_Speed;
    public bool hp_VIP_Speed;
}

/// <summary>The record's times as numbers.</summary>
public sealed class LongJsonData
{
    public long infiniteEndTime;
    public long hpRecoveryTime;
}
