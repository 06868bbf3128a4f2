namespace Ternalis;

/// <summary>State of the offer to remove ads.</summary>
public enum ADS_GiftType
{
    /// <summary>The player doesn't see ads yet, so the offer hasn't started.</summary>
    None,

    /// <summary>Available at a reduced price.</summary>
    Efficacy,

    /// <summary>Paused until the next reduced price.</summary>
    LostEfficacy,
}
