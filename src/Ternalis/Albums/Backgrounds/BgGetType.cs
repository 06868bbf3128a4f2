namespace Ternalis;

public enum BgGetType
{
    Free,
    AD, // by watching videos
    Pass,
    No, // not available yet
}
