/*
 * Plain data that ties a game to its asset pack and delivery type.
 */
namespace Brevonet;

public sealed class GameInfo
{
    public int GameIndex;
    public string? GameName;
    public GPAssetPackType GPAssetPackType;
    public string? GPAssetPackName;
}
