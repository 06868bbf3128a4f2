/*
 * Keeps one pool of sets per element type; sets are emptied on release.
 */
namespace Brevonet;

public static class SetRecycler<T>
{
    private static readonly RecyclePool<HashSet<T>> Sets = new(null, set => set.Clear());

    public static HashSet<T> Get() => Sets.Get();

    public static void Release(HashSet<T> set) => Sets.Release(set);
}
