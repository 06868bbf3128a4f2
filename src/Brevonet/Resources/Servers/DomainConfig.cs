namespace Brevonet;

/// <summary>The servers of one game and one business.</summary>
public sealed class DomainConfig
{
    public string? id;

    /// <summary>The game.</summary>
    public string? GN;

    /// <summary>The business.</summary>
    public string? BN = "";

    public string? D;

    /// <summary>For test builds that ask for it.</summary>
    public string? TD;

    public string? RD;
}
