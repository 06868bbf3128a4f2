namespace Brevonet;

/// <summary>A table as its file holds it.</summary>
public sealed class UnSerialization<T>
{
    public List<T>? Datas;

    public void Add(T row) => (Datas ??= []).Add(row);
}
