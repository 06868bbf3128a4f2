namespace Ternalis;

/// <summary>Where the offer to remove ads stands.</summary>
public enum ADS_GiftType
{
    None,

    /// <summary>Open for a while.</summary>
    Efficacy,

    /// <summary>Closed for a while.</summary>
    LostEfficacy,
}
