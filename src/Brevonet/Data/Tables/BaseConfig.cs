namespace Brevonet;

/// <summary>A row of a configuration table. Its public fields are the columns.</summary>
public abstract class BaseConfig
{
    /// <summary>The row's key, an integer or a text.</summary>
    public virtual object UniqueID => throw new NotImplementedException($"{GetType().Name} has no key.");

    /// <summary>A cell that holds several integers.</summary>
    public sealed class ListArrayInt
    {
        public int[] datas = [];
    }

    /// <summary>A cell that holds several texts.</summary>
    public sealed class ListArrayString
    {
        public string[] datas = [];
    }
}
