namespace Ternalis;

// Times are Unix seconds as text.
public sealed class PlayerData
{
    public int hpValue;
    public string infiniteEndTime = "";
    public string hpRecoveryTime = ""; // "0" if all lives are there

    public bool hp_Share_Speed;
    public bool hp_VIP_Speed;
}

// The same times as numbers.
public sealed class LongJsonData
{
    public long infiniteEndTime;
    public long hpRecoveryTime;
}
