#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Content;

public static class Assets
{
    public static Task<T?> Load<T>(string path) where T : class => throw new NotImplementedException();
    public static void Load<T>(string path, Action<T?> done) where T : class { }
    public static T? Now<T>(string path) where T : class => throw new NotImplementedException();
    public static bool Exists(string path) => throw new NotImplementedException();
    public static IReadOnlyList<string> List(string folder) => throw new NotImplementedException();
    public static void Trim() { }
}
