namespace Brevonet;

/// <summary>How several sounds are combined.</summary>
public enum AudioCompositeType
{
    Parallel = 1,

    Sequence = 2,

    /// <summary>One at a time: a new sound ends the current one. For music.</summary>
    Single = 3,
}
