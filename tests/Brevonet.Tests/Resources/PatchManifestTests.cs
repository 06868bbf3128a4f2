/*
 * Checks how manifest text becomes entries keyed by pack name, and how a manifest compares an
 * element with its own entry.
 */
namespace Brevonet.Tests.Resources;

public sealed class PatchManifestTests
{
    /// <summary>
    /// The fifth field sets the version only if a line has exactly five. With four or six it is the
    /// header's 12, and a line of three makes no entry.
    /// </summary>
    [Theory]
    [InlineData("12|abc\nui/main|a1b2|ff00|1024\n", "ui/main|a1b2|ff00|1024|12")]
    [InlineData("12|abc\nui/main|a1b2|ff00|1024|7\r\n", "ui/main|a1b2|ff00|1024|7")]
    [InlineData("12|abc\nui/main|a1b2|ff00|1024|7|x", "ui/main|a1b2|ff00|1024|12")]
    [InlineData("12|abc\nui/main|a1b2|ff00", null)]
    public void Manifest_lines_describe_packs(string text, string? line) =>
        Assert.Equal(line, new PatchManifest(text).DicPatchInfo.GetValueOrDefault("ui/main")?.GetFileString());

    [Fact]
    public void Versions_and_digests_are_compared()
    {
        var manifest = new PatchManifest("7|abc|x|seed\nui/main|a1b2|ff00|1024");
        Assert.True(manifest.IsEncrypAB);
        Assert.Equal("seed", manifest.RandomSeed);

        var element = manifest.DicPatchInfo["ui/main"];
        // The entry has version 7 from the header: 8 or an unknown name gives 1, 7 gives 0, 6
        // gives 2.
        Assert.Equal([1, 0, 2, 1], new[] { element with { Version = 8 }, element, element with { Version = 6 }, element with { EName = "other" } }.Select(manifest.CheckVer));
        Assert.False(manifest.ContainsByMD5(element with { MD5 = "FF00" }));
        Assert.Throws<FormatException>(() => new PatchManifest("7|abc\na|b|c|1\na|b|c|1"));
    }
}
