namespace Brevonet;

/// <summary>Base for singletons. The instance is created on first use and lives as long as the game.</summary>
public abstract class BaseInstance<T> where T : class, new()
{
    private static readonly PerGame<T> Current = new(static () => new T());

    public static T Instance => Current.Value;
}
