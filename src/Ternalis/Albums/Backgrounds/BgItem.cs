namespace Ternalis;

/// <summary>What the player has of a background.</summary>
public sealed class BgItem
{
    public int id;
    public string Name = "";
    public BgType type;
    public BgGetType bgGetType;

    /// <summary>Its pieces: 1 for those that have been found.</summary>
    public List<int> mapList = [];

    /// <summary>Videos watched for it.</summary>
    public int ADCount;
    public bool unlock;
}
