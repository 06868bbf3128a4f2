namespace Ternalis;

/// <summary>Finds classes of all subjects by their base type, so that shared code doesn't have to list them.</summary>
internal static class Subjects
{
    /// <summary>Creates an instance of every class derived from <typeparamref name="T"/>.</summary>
    public static List<T> CreateAll<T>() where T : class =>
    [
        .. typeof(Subjects).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(T)))
            .Select(static type => (T)Activator.CreateInstance(type)!),
    ];
}
