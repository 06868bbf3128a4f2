namespace Brevonet;

/// <summary>The servers of one game and one service.</summary>
public sealed class DomainConfig
{
    public string? id;

    /// <summary>Game name.</summary>
    public string? GN;

    /// <summary>Name of the service.</summary>
    public string? BN = "";

    public string? D;

    /// <summary>For test builds that request it.</summary>
    public string? TD;

    public string? RD;
}
