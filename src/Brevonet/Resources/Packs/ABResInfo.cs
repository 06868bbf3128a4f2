/*
 * Parses a text with a header line "version|description" and one line per file into ABResFile
 * entries, keyed by file name. The constructor does the whole work; Dispose only empties the
 * dictionary.
 */
using System.Globalization;

namespace Brevonet;

/// <summary>An asset list in the old format.</summary>
public sealed class ABResInfo : IDisposable
{
    public ABResInfo(string text, bool isStreaming)
    {
        var lines = text.Split('\n');
        if (lines[0].Split('|') is not [var version, var description, ..])
            throw new FormatException("The asset list has no header.");
        (Version, VersionData) = (int.Parse(version, CultureInfo.InvariantCulture), description);
        // Lines with fewer than four fields, such as an empty last line, are skipped; a repeated
        // file name throws. With five fields the fifth is the version: "a|b|c|20|7" gives Size 20
        // and Version 7. Otherwise the version is the header's for a streaming list and 0 for
        // others.
        foreach (var fields in lines.Skip(1).Select(static line => line.Split('|')).Where(static fields => fields.Length >= 4))
            dicFileInfo.Add(fields[0], new ABResFile
            {
                File = fields[0],
                ObfuscatorName = fields[1],
                MD5 = fields[2],
                Size = ulong.Parse(fields[3], CultureInfo.InvariantCulture),
                isStreaming = isStreaming,
                Version = fields.Length == 5 ? int.Parse(fields[4], CultureInfo.InvariantCulture) : isStreaming ? Version : 0,
            });
    }

    public int Version { get; }
    public string VersionData { get; }
    public Dictionary<string, ABResFile> dicFileInfo { get; } = [];

    public void Dispose() => dicFileInfo.Clear();
}

public sealed class ABResFile
{
    public string File = "";
    public string ObfuscatorName = "";
    public string MD5 = "";
    public ulong Size;
    public bool isStreaming;
    public int Version;

    public string GetFileString() => string.Create(CultureInfo.InvariantCulture, $"{File}|{MD5}|{Size}|{isStreaming}|{Version}");
}
