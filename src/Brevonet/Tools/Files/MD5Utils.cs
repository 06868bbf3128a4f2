using System.Text;
using Diorama.Storage;
using Digest = System.Security.Cryptography.MD5;

namespace Brevonet;

public static class MD5Utils
{
    public static string MD5(string? text)
    {
        if (text is not null)
            return MD5ByteFile(Encoding.UTF8.GetBytes(text));

        CLog.Error("MD5计算发生异常[] [The text is null.]");
        return "";
    }

    public static string MD5ByteFile(byte[] data) => Convert.ToHexStringLower(Digest.HashData(data));

    public static string MD5File(string path, out long size)
    {
        using var file = File.OpenRead(Path.GetFullPath(path, Folders.User));
        size = file.Length;
        return Convert.ToHexStringLower(Digest.HashData(file));
    }
}
