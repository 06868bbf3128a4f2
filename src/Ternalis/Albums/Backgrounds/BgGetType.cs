namespace Ternalis;

/// <summary>How a background is got.</summary>
public enum BgGetType
{
    Free,

    /// <summary>For videos.</summary>
    AD,
    Pass,

    /// <summary>Not yet.</summary>
    No,
}
