namespace Ternalis;

/// <summary>So many of a prop, as an award.</summary>
public sealed class PropBean
{
    public int PropID;
    public int PropCount;
}
