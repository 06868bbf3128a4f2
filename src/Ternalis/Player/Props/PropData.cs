namespace Ternalis;

/// <summary>A number of props.</summary>
public sealed class PropData
{
    public int Count;
    public int PropId;
}
