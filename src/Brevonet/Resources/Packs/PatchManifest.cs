/*
 * Parses the asset list into a dictionary by pack name and answers lookups and comparisons with
 * elements of another list. The public constructor reads the header first, then passes each
 * further line to Parse; the internal one takes a finished dictionary and leaves the header values
 * at their defaults. A malformed header or number and a duplicate name throw, while lines with too
 * few fields are skipped.
 */
using System.Globalization;

namespace Brevonet;

/// <summary>The asset list: "version|text", or "version|text||seed" if the packs are encrypted, then lines "name|file|MD5|size|version".</summary>
public sealed class PatchManifest
{
    public PatchManifest(string text)
    {
        // Empty text is accepted and gives an empty list of version 0.
        if (string.IsNullOrEmpty(text))
        {
            CLog.AssetBundleLog("清单文件为空");
            return;
        }

        var lines = text.Split('\n');
        if (lines[0].Split('|') is not [var version, var description, .. var rest])
            throw new FormatException("The asset list has no header.");
        // Must be set before the lines are parsed, because Parse falls back on it.
        ResourceVersion = int.Parse(version, CultureInfo.InvariantCulture);
        ResourceVersionData = description;
        // For "7|text||seed" rest holds an empty field and the seed, so its length is 2. For
        // "7|text" it is empty and the packs count as unencrypted.
        IsEncrypAB = rest.Length > 1;
        RandomSeed = IsEncrypAB ? rest[1] : null;

        foreach (var line in lines.AsSpan(1))
            if (Parse(line) is { } element && !DicPatchInfo.TryAdd(element.EName, element))
                throw new FormatException($"The asset list names '{element.EName}' twice.");
    }

    internal PatchManifest(Dictionary<string, PatchElement> packs) => DicPatchInfo = packs;

    public int ResourceVersion { get; }
    public string ResourceVersionData { get; } = "";
    public bool IsEncrypAB { get; }
    public string? RandomSeed { get; }
    public Dictionary<string, PatchElement> DicPatchInfo { get; set; } = [];

    public bool ContainsByBundleName(string name) => DicPatchInfo.ContainsKey(name);

    public bool TryGetValue(string name, out PatchElement? element) => DicPatchInfo.TryGetValue(name, out element);

    /// <summary>
    /// True only if the name is listed with the same checksum; an unlisted name gives false.
    /// </summary>
    public bool ContainsByMD5(PatchElement element) => TryGetValue(element.EName, out var own) && own!.MD5 == element.MD5;

    /// <returns>1: the given element is newer or not listed here. 0: both are equal. 2: the listed one is newer.</returns>
    public int CheckVer(PatchElement element) =>
        !TryGetValue(element.EName, out var own) || element.Version > own!.Version ? 1 : element.Version == own.Version ? 0 : 2;

    // Returns null for an invalid line.
    private PatchElement? Parse(string line)
    {
        var fields = line.Split('|');
        // This also skips the empty piece after a final line break.
        if (fields.Length < 4)
            return null;

        // Under a header of version 7, a line with four fields gets version 7, while a fifth field
        // overrides it.
        var version = fields.Length == 5 ? int.Parse(fields[4], CultureInfo.InvariantCulture) : ResourceVersion;
        return new PatchElement(fields[0], fields[1], fields[2], ulong.Parse(fields[3], CultureInfo.InvariantCulture), version);
    }
}
