/*
 * Finds the repository's root by climbing from the program's folder until one contains
 * Ternalis.slnx; without one it throws.
 */
namespace Workshop;

internal static class SourceTree
{
    public static string Root { get; } = Find(AppContext.BaseDirectory);

    private static string Find(string folder) =>
        File.Exists(Path.Combine(folder, "Ternalis.slnx")) ? folder : Find(Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("The workbench runs outside the repository."));
}
