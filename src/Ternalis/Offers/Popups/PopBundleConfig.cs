using Brevonet;

namespace Ternalis;

/// <summary>An offer for a limited time.</summary>
public sealed class PopBundleConfig : BaseConfig
{
    public int ID;
    public string Name = "";
    public int BundleMainType;
    public string ProductID = "";

    /// <summary>Length in hours.</summary>
    public int Time;

    public string Info = "";
    public int CountMax;
    public int CountMaxParchased;

    /// <summary>Priority; lower numbers come first.</summary>
    public int Level;

    public int StartLevel;
    public int UsePropCount;
    public int TotalPropCount;
    public string Condition = "";
    public int version;

    public override object UniqueID => ID;
}
