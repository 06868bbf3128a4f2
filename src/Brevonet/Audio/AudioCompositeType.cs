namespace Brevonet;

/// <summary>How several sounds are combined.</summary>
public enum AudioCompositeType
{
    /// <summary>All at the same time.</summary>
    Parallel = 1,

    /// <summary>One after another.</summary>
    Sequence = 2,

    /// <summary>One at a time: a new sound ends the current one. For music.</summary>
    Single = 3,
}
