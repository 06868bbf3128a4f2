/*
 * Climbs from the program's folder through its parents until one holds Ternalis.slnx.
 */
namespace Testing;

/// <summary>Finds the repository's folders, wherever the tests run.</summary>
public static class Repository
{
    public static string Root { get; } = Find(AppContext.BaseDirectory);

    /// <summary>
    /// Must stay below Root: static initialisers run in the order of the text.
    /// </summary>
    public static string Content { get; } = Path.Combine(Root, "content");

    private static string Find(string folder) =>
        File.Exists(Path.Combine(folder, "Ternalis.slnx")) ? folder : Find(Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("The tests run outside the repository."));
}
