namespace Ternalis;

/// <summary>What a card costs.</summary>
public enum FlipType
{
    Free = 1,

    /// <summary>A video.</summary>
    AD = 2,

    Coin = 3,
}
