namespace Brevonet;

public enum AudioCompositeType
{
    Parallel = 1,
    Sequence = 2,
    Single = 3, // for music: a new sound ends the current one
}
