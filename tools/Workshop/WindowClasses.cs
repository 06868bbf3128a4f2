using Brevonet;

namespace Workshop;

/// <summary>The windows of the framework and the game.</summary>
internal static class WindowClasses
{
    public static IReadOnlyList<Type> All { get; } =
    [
        .. new[] { typeof(BaseUI).Assembly, typeof(Ternalis.AudioParams).Assembly }
            .SelectMany(library => library.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(BaseUI)) && !type.IsAbstract),
    ];
}
