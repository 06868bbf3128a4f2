namespace Brevonet;

/// <summary>How a store delivers the game's assets. Here they always lie beside the program.</summary>
public enum GPAssetPackType
{
    Disable,
    InstallTime,
    FastFollow,
    Ondemand,
}
