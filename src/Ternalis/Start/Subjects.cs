namespace Ternalis;

/// <summary>Finds what the subjects of the game add to a common place, so that the place need not name them.</summary>
internal static class Subjects
{
    /// <summary>One object of every class that derives from <typeparamref name="T"/>.</summary>
    public static List<T> CreateAll<T>() where T : class =>
    [
        .. typeof(Subjects).Assembly.GetTypes()
            .Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(T)))
            .Select(static type => (T)Activator.CreateInstance(type)!),
    ];
}
