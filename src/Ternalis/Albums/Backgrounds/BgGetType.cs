namespace Ternalis;

/// <summary>How a background is unlocked.</summary>
public enum BgGetType
{
    Free,

    /// <summary>By watching videos.</summary>
    AD,
    Pass,

    /// <summary>Not available yet.</summary>
    No,
}
