using System.Globalization;

namespace Brevonet;

/// <summary>A line of the asset list: the name of a pack, and the file or folder that contains it.</summary>
public sealed record PatchElement(string EName, string ObfuscatorName, string MD5, ulong Size, int Version)
{
    public bool IsEncrypAB { get; init; } // the same for the whole list

    public string GetFileString() => string.Create(CultureInfo.InvariantCulture, $"{EName}|{ObfuscatorName}|{MD5}|{Size}|{Version}");
}
