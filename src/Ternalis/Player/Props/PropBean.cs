namespace Ternalis;

/// <summary>A number of props, as an award.</summary>
public sealed class PropBean
{
    public int PropID;
    public int PropCount;
}
