namespace Brevonet;

/// <summary>The structure of a table's file.</summary>
public sealed class UnSerialization<T>
{
    public List<T>? Datas;

    public void Add(T row) => (Datas ??= []).Add(row);
}
