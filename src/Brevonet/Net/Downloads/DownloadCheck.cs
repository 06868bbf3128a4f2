namespace Brevonet;

public readonly record struct DownloadCheck(long Size, string MD5) // the size in bytes, the checksum in hexadecimal digits
{
    public const int DigestLength = 32;

    public bool Accepts(Stream file) =>
        file.Length == Size && Convert.ToHexString(System.Security.Cryptography.MD5.HashData(file)).Equals(MD5, StringComparison.OrdinalIgnoreCase);
}
