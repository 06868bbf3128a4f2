namespace Ternalis;

public enum BgGetType
{
    Free,

    /// <summary>By watching videos.</summary>
    AD,
    Pass,

    /// <summary>Not available yet.</summary>
    No,
}
