using Brevonet;

namespace Workshop;

/// <summary>All window classes of the framework and the game.</summary>
internal static class WindowClasses
{
    public static IReadOnlyList<Type> All { get; } = DerivedFrom(typeof(BaseUI));

    /// <summary>Windows from packages.</summary>
    public static IReadOnlyList<Type> Packaged { get; } = DerivedFrom(typeof(FBaseUI));

    /// <summary>The path of a window's layout.</summary>
    public static string LayoutOf(Type window) => Activator.CreateInstance(window) switch
    {
        FBaseUI packaged => $"toolkit/{packaged.pkgName}/{packaged.resName}".ToLowerInvariant(),
        var other => "ui/" + ((BaseUI)other!).UIPath.ToLowerInvariant(),
    };

    private static Type[] DerivedFrom(Type kind) =>
    [
        .. new[] { kind.Assembly, typeof(Ternalis.AudioParams).Assembly }
            .SelectMany(library => library.GetTypes())
            .Where(type => type.IsSubclassOf(kind) && !type.IsAbstract),
    ];
}
