namespace Ternalis;

/// <summary>So many of a prop.</summary>
public sealed class PropData
{
    public int Count;
    public int PropId;
}
