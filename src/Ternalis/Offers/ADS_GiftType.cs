namespace Ternalis;

/// <summary>Where the offer to remove ads stands.</summary>
public enum ADS_GiftType
{
    /// <summary>There are no ads for this player yet, so nothing is offered against them.</summary>
    None,

    /// <summary>Open for a while.</summary>
    Efficacy,

    /// <summary>Closed for a while.</summary>
    LostEfficacy,
}
