namespace Ternalis;

/// <summary>An empty board, for game modes that fill it themselves.</summary>
public sealed class MathFindAssetLoad : AssetLoad
{
    protected override void Build() { }
}
