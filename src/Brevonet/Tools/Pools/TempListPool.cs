/*
 * Keeps one pool of lists per element type; lists are emptied on release.
 */
namespace Brevonet;

public static class TempListPool<T>
{
    private static readonly RecyclePool<List<T>> Lists = new(null, list => list.Clear());

    public static List<T> Get() => Lists.Get();

    public static void Release(List<T> list) => Lists.Release(list);
}
