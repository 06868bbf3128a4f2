using System.Text;
using Diorama.Storage;
using Digest = System.Security.Cryptography.MD5;

namespace Brevonet;

public static class MD5Utils
{
    public static string MD5(string text) => MD5ByteFile(Encoding.UTF8.GetBytes(text));

    public static string MD5ByteFile(byte[] data) => Convert.ToHexStringLower(Digest.HashData(data));

    public static string MD5File(string path, out long size)
    {
        using var file = File.OpenRead(Path.GetFullPath(path, Folders.User));
        size = file.Length;
        return Convert.ToHexStringLower(Digest.HashData(file));
    }
}
