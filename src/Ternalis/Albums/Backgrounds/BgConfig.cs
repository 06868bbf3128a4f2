using Brevonet;

namespace Ternalis;

/// <summary>A background of the board.</summary>
public sealed class BgConfig : BaseConfig
{
    public int Id;
    public string Name = "";

    /// <summary>The number of the picture.</summary>
    public int ResName;

    /// <summary>Pieces on each side.</summary>
    public int Size;

    /// <summary>A <see cref="BgType"/>.</summary>
    public int Type;

    /// <summary>The look of the slot row; 0: none.</summary>
    public int panelId;

    public new int GetType;
    public int PassShow;

    /// <summary>Only that of the first row counts.</summary>
    public int Version;

    public override object UniqueID => Id;
}
