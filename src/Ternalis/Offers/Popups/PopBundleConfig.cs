/*
 * Holds a row of the offer table; PopGiftItem.Of copies its limits and times into the saved state,
 * so edits reach existing players only with a new version.
 */
using Brevonet;

namespace Ternalis;

public sealed class PopBundleConfig : BaseConfig
{
    public int ID;
    public string Name = "";
    public int BundleMainType;
    public string ProductID = "";
    public int Time; // hours
    public string Info = "";
    public int CountMax;
    public int CountMaxParchased;
    public int Level; // priority; lower numbers come first
    public int StartLevel;
    public int UsePropCount;
    public int TotalPropCount;
    public string Condition = "";
    public int version;

    public override object UniqueID => ID;
}
