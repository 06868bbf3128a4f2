namespace Brevonet;

/// <summary>Makes its subclass reachable from everywhere: one object for each game, created when first asked for.</summary>
public abstract class BaseInstance<T> where T : class, new()
{
    private static readonly PerGame<T> Current = new(static () => new T());

    public static T Instance => Current.Value;
}
