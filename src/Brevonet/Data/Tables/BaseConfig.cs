namespace Brevonet;

/// <summary>A row of a configuration table. Public fields are the columns.</summary>
public abstract class BaseConfig
{
    /// <summary>The row's key, an integer or a string.</summary>
    public virtual object UniqueID => throw new NotImplementedException($"{GetType().Name} has no key.");

    /// <summary>A cell with several integers.</summary>
    public sealed class ListArrayInt
    {
        public int[] datas = [];
    }

    /// <summary>A cell with several strings.</summary>
    public sealed class ListArrayString
    {
        public string[] datas = [];
    }
}
