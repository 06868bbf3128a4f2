namespace Brevonet;

/// <summary>A named reference from a layout to one of its elements.</summary>
public sealed class OutletInfo
{
    public string Name = "";
    public string ComponentType = "";
    public object? Object; // usually a node
}
