namespace Brevonet;

/// <summary>An object that <see cref="ReferencePool"/> hands out again and again.</summary>
public interface IReference
{
    /// <summary>Empties the object when it is given back.</summary>
    void Clear();
}
