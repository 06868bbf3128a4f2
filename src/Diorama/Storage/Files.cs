#pragma warning disable // Signatures of the contract; the file is still to be filled.

namespace Diorama.Storage;

public static class Files
{
    public static bool Exists(string path) => throw new NotImplementedException();
    public static string? ReadText(string path) => throw new NotImplementedException();
    public static byte[]? ReadBytes(string path) => throw new NotImplementedException();
    public static T? Read<T>(string path, Func<byte[], T?> parse) where T : class => throw new NotImplementedException();
    public static bool Write(string path, string text) => throw new NotImplementedException();
    public static bool Write(string path, byte[] data) => throw new NotImplementedException();
    public static bool Delete(string path) => throw new NotImplementedException();
    public static IReadOnlyList<string> List(string folder) => throw new NotImplementedException();
    public static bool DeleteFolder(string folder) => throw new NotImplementedException();
}
