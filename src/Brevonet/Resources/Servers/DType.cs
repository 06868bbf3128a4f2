namespace Brevonet;

/// <summary>Which of its servers a game talks to.</summary>
public enum DType
{
    RD = 1,
    TD,
    RTD,
}
