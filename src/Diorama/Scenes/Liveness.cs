namespace Diorama.Scenes;

public static class Liveness
{
    /// <summary>Null for what has died, so that <c>Instance.OrNull() ?? …</c> works.</summary>
    public static T? OrNull<T>(this T? item) where T : class, IAlive => item is { IsAlive: true } ? item : null;
}
