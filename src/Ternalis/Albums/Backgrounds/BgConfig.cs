using Brevonet;

namespace Ternalis;

public sealed class BgConfig : BaseConfig
{
    public int Id;
    public string Name = "";
    public int ResName; // the number in the picture's file name
    public int Size; // puzzle pieces on each side
    public int Type; // a BgType
    public int panelId; // look of the slot row; 0: none
    public new int GetType;
    public int PassShow;
    public int Version; // only the first row's value is used

    public override object UniqueID => Id;
}
