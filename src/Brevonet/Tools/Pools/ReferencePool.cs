/*
 * Sends each call to the ReferenceCollection of the type concerned, which Find creates on first
 * use. The dictionary is locked for the lookup only; after that the collection uses its own lock,
 * so work on different types doesn't block each other. The generic methods rely on their
 * constraints, while those that take a Type or an object go through Check.
 */
using Diorama;

namespace Brevonet;

/// <summary>Thread-safe pools of plain objects by type.</summary>
public static class ReferencePool
{
    private static readonly PerSession<Dictionary<Type, ReferenceCollection>> Collections = new(() => []);

    /// <summary>
    /// Also turns on the type tests in Check. One value holds for the whole process, unlike the
    /// collections, which are held by PerSession.
    /// </summary>
    public static bool EnableStrictCheck { get; set; } // for debugging: slow, but finds objects that are returned twice

    public static int Count
    {
        get
        {
            var collections = Collections.Value;
            lock (collections)
                return collections.Count;
        }
    }

    public static T Acquire<T>() where T : class, IReference, new() => (T)Find(typeof(T)).Acquire();

    public static IReference Acquire(Type type)
    {
        Check(type);
        return Find(type).Acquire();
    }

    public static void Release(IReference reference)
    {
        if (reference is null)
            throw new BrevonetException("Reference is invalid.");

        // The run-time type decides, so an object passed through a base type or interface returns
        // to the pool of its own class.
        Check(reference.GetType());
        Find(reference.GetType()).Release(reference, EnableStrictCheck);
    }

    public static void Add<T>(int count) where T : class, IReference, new() => Find(typeof(T)).Add(count);

    public static void Add(Type type, int count)
    {
        Check(type);
        Find(type).Add(count);
    }

    /// <summary>
    /// Needs no new() constraint, because removing creates no objects.
    /// </summary>
    public static void Remove<T>(int count) where T : class, IReference => Find(typeof(T)).Remove(count);

    public static void Remove(Type type, int count)
    {
        Check(type);
        Find(type).Remove(count);
    }

    public static void RemoveAll<T>() where T : class, IReference => Remove<T>(int.MaxValue);

    public static void RemoveAll(Type type) => Remove(type, int.MaxValue);

    public static void ClearAll()
    {
        var collections = Collections.Value;
        lock (collections)
        {
            // Takes the collection's lock while holding the dictionary's, as
            // GetAllReferencePoolInfos does. Keep this order: taking them the other way round
            // elsewhere could deadlock.
            foreach (var collection in collections.Values)
                collection.Remove(int.MaxValue);
            // The counters go with the collections. Objects still in use are not affected; when
            // released, they enter a new collection.
            collections.Clear();
        }
    }

    public static ReferencePoolInfo[] GetAllReferencePoolInfos()
    {
        var collections = Collections.Value;
        lock (collections)
            return [.. collections.Values.Select(collection => collection.Info())];
    }

    private static ReferenceCollection Find(Type type)
    {
        // This test runs even without the strict check.
        if (type is null)
            throw new BrevonetException("ReferenceType is invalid.");

        var collections = Collections.Value;
        lock (collections)
        {
            // Lookup and insertion share one lock, so two threads can't create two collections for
            // the same type.
            if (!collections.TryGetValue(type, out var collection))
                collections.Add(type, collection = new ReferenceCollection(type));
            return collection;
        }
    }

    /// <summary>
    /// Without the strict check, an unsuitable type is noticed only when an object of it is created
    /// or cast.
    /// </summary>
    private static void Check(Type type)
    {
        if (!EnableStrictCheck)
            return;

        if (type is null)
            throw new BrevonetException("Reference type is invalid.");
        if (!type.IsClass || type.IsAbstract)
            throw new BrevonetException("Reference type is not a non-abstract class type.");
        if (!typeof(IReference).IsAssignableFrom(type))
            throw new BrevonetException($"Reference type '{type.FullName}' is invalid.");
    }
}
