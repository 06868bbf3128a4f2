namespace Diorama.Scenes;

public static class Liveness
{
    // A destroyed object becomes null, so that Instance.OrNull() ?? … works.
    public static T? OrNull<T>(this T? item) where T : class, IAlive => item is { IsAlive: true } ? item : null;
}
