namespace Ternalis;

public sealed class RingData
{
    public int currentLevel = 1; // id in LevelsRingConfig
    public bool canChangeLevel = true; // no ring level is open; winning the next special level opens one
    public bool ringLead = true; // until the player has learned how to throw
    public bool isLost; // a ring has been thrown in the open level; until it is won, another attempt costs a video
    public DateTime endTime = TimeUtil.DeviceNow; // of the open ring level, on the device's clock
}
