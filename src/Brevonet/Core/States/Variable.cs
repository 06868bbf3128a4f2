namespace Brevonet;

/// <summary>A value that the states of a machine share under a name.</summary>
public abstract class Variable
{
    public abstract Type Type { get; }
    public abstract object? GetValue();
    public abstract void SetValue(object? value);
    public abstract void Reset();
}
