/*
 * Finds concrete window classes by reflection and derives a lower-case layout path from an
 * instance of one.
 */
using Brevonet;

namespace Workshop;

internal static class WindowClasses
{
    public static IReadOnlyList<Type> All { get; } = DerivedFrom(typeof(BaseUI));

    public static IReadOnlyList<Type> Packaged { get; } = DerivedFrom(typeof(FBaseUI));

    /// <summary>
    /// Creates the window, so its class needs a parameterless constructor. A pkgName of Home and a
    /// resName of Main give toolkit/home/main.
    /// </summary>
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
