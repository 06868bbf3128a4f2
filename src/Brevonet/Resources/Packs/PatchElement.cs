using System.Globalization;

namespace Brevonet;

/// <summary>A line of the asset list: the name by which the game asks for a pack, and the file or folder that holds it.</summary>
public sealed record PatchElement(string EName, string ObfuscatorName, string MD5, ulong Size, int Version)
{
    /// <summary>Lists say it for all packs together.</summary>
    public bool IsEncrypAB { get; init; }

    public string GetFileString() => string.Create(CultureInfo.InvariantCulture, $"{EName}|{ObfuscatorName}|{MD5}|{Size}|{Version}");
}
