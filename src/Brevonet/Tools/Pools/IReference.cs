namespace Brevonet;

/// <summary>An object that <see cref="ReferencePool"/> reuses.</summary>
public interface IReference
{
    /// <summary>Resets the object when it is returned to the pool.</summary>
    void Clear();
}
