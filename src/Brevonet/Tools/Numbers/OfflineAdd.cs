namespace Brevonet;

/// <summary>A time in which more is earned, in seconds.</summary>
public sealed class OfflineAdd
{
    public int starTime;
    public int endTime;

    /// <summary>The extra income in ten-thousandths: 10000 doubles it.</summary>
    public int multiple;
}
