namespace Ternalis;

/// <summary>How far the player has come with ring levels.</summary>
public sealed class RingData
{
    /// <summary>The key of a row of <see cref="LevelsRingConfig"/>.</summary>
    public int currentLevel = 1;

    /// <summary>No ring level is open, and the next special win opens one.</summary>
    public bool canChangeLevel = true;

    /// <summary>The player has not been shown yet how to throw.</summary>
    public bool ringLead = true;

    /// <summary>Until then the ring level is open, by the device's clock.</summary>
    public DateTime endTime = TimeUtil.DeviceNow;
}
