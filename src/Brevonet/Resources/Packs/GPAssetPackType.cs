namespace Brevonet;

/// <summary>How a shop delivers a game's assets. Here they always lie beside the program.</summary>
public enum GPAssetPackType
{
    Disable,
    InstallTime,
    FastFollow,
    Ondemand,
}
