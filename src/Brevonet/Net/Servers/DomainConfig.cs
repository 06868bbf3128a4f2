namespace Brevonet;

/// <summary>The servers of one game and one service.</summary>
public sealed class DomainConfig
{
    public string? id;

    public string? GN; // the game's name
    public string? BN = ""; // the service's name

    public string? D;

    public string? TD; // for test builds that request it

    public string? RD;
}
