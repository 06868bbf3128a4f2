namespace Brevonet;

/// <summary>The type of server.</summary>
public enum DType
{
    RD = 1,
    TD,
    RTD,
}
