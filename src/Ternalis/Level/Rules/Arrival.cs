namespace Ternalis;

/// <summary>What follows when an object comes into the row.</summary>
public enum Arrival
{
    /// <summary>It takes a place, and others are left.</summary>
    Stays,

    /// <summary>It completes a group, or goes by itself.</summary>
    Clears,

    /// <summary>It takes the last place.</summary>
    FillsRow,
}
