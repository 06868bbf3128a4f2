namespace Brevonet;

/// <summary>The servers of one game and one business.</summary>
public sealed class DomainConfig
{
    public string? id;
    public string? GN;
    public string? BN = "";
    public string? D;
    public string? TD;
    public string? RD;
}
