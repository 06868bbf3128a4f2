namespace Ternalis;

public sealed class RingData
{
    /// <summary>Id in <see cref="LevelsRingConfig"/>.</summary>
    public int currentLevel = 1;

    /// <summary>True if no ring level is open. Winning the next special level opens one.</summary>
    public bool canChangeLevel = true;

    /// <summary>True until the player has learned how to throw.</summary>
    public bool ringLead = true;

    /// <summary>True once a ring has been thrown in the open level, until it is won. Another attempt costs a video.</summary>
    public bool isLost;

    /// <summary>End of the open ring level on the device's clock.</summary>
    public DateTime endTime = TimeUtil.DeviceNow;
}
