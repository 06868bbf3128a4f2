namespace Ternalis;

/// <summary>The player's subscription.</summary>
public sealed class DYClass
{
    public DYType DY_type;
    public string DY_time = "";
}
