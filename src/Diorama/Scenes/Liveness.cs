namespace Diorama.Scenes;

public static class Liveness
{
    /// <summary>Null if the object has been destroyed, so that <c>Instance.OrNull() ?? …</c> works.</summary>
    public static T? OrNull<T>(this T? item) where T : class, IAlive => item is { IsAlive: true } ? item : null;
}
