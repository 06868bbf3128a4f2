namespace Ternalis;

/// <summary>An empty board, for ways to play that fill it themselves.</summary>
public sealed class MathFindAssetLoad : AssetLoad
{
    protected override void Build() { }
}
