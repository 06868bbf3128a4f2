namespace Brevonet;

/// <summary>A named value shared by the states of a machine.</summary>
public abstract class Variable
{
    public abstract Type Type { get; }
    public abstract object? GetValue();
    public abstract void SetValue(object? value);
    public abstract void Reset();
}
