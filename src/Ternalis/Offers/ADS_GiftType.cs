namespace Ternalis;

/// <summary>State of the offer to remove ads.</summary>
public enum ADS_GiftType
{
    None, // the player doesn't see ads yet
    Efficacy, // available at a reduced price
    LostEfficacy, // paused until the next reduced price
}
