namespace Ternalis;

// Finds classes of all subjects by their base type, so that shared code doesn't have to list them.
internal static class Subjects
{
    public static List<T> CreateAll<T>() where T : class =>
    [
        .. typeof(Subjects).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(T)))
            .Select(static type => (T)Activator.CreateInstance(type)!),
    ];
}
