namespace Ternalis;

/// <summary>What happens when a toy enters the slot row.</summary>
public enum Arrival
{
    /// <summary>It takes a slot, and others stay free.</summary>
    Stays,

    /// <summary>It completes a group, or disappears by itself.</summary>
    Clears,

    /// <summary>It takes the last slot.</summary>
    FillsRow,
}
