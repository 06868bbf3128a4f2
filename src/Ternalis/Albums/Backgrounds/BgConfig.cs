using Brevonet;

namespace Ternalis;

public sealed class BgConfig : BaseConfig
{
    public int Id;
    public string Name = "";

    /// <summary>Number in the picture's file name.</summary>
    public int ResName;

    /// <summary>Puzzle pieces on each side.</summary>
    public int Size;

    /// <summary>A <see cref="BgType"/>.</summary>
    public int Type;

    /// <summary>Look of the slot row; 0: none.</summary>
    public int panelId;

    public new int GetType;
    public int PassShow;

    /// <summary>Only the first row's value is used.</summary>
    public int Version;

    public override object UniqueID => Id;
}
