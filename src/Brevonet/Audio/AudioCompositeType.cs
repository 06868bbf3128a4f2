namespace Brevonet;

/// <summary>How several sounds share the time.</summary>
public enum AudioCompositeType
{
    /// <summary>All at once, any number.</summary>
    Parallel = 1,

    /// <summary>One after another.</summary>
    Sequence = 2,

    /// <summary>One at a time: a new one ends the present one. For music.</summary>
    Single = 3,
}
