namespace Brevonet;

/// <summary>A game of the app, and how its assets are delivered.</summary>
public sealed class GameInfo
{
    public int GameIndex;
    public string? GameName;
    public GPAssetPackType GPAssetPackType;
    public string? GPAssetPackName;
}
