namespace Brevonet;

/// <summary>A row of a configuration table. Public fields are the columns.</summary>
public abstract class BaseConfig
{
    public virtual object UniqueID => throw new NotImplementedException($"{GetType().Name} has no key."); // an integer or a string

    public sealed class ListArrayInt
    {
        public int[] datas = [];
    }

    public sealed class ListArrayString
    {
        public string[] datas = [];
    }
}
