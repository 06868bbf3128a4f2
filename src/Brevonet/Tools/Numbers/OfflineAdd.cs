namespace Brevonet;

/// <summary>A period with higher income, in seconds.</summary>
public sealed class OfflineAdd
{
    public int starTime;
    public int endTime;
    public int multiple; // the additional income in ten-thousandths: 10000 doubles it
}
