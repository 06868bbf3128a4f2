using System.Text.Json;

namespace Brevonet;

/// <summary>The dependencies between packs. A pack "ui.hd" is the variant "hd" of "ui".</summary>
/// <param name="dependencies">For each pack, including indirect dependencies.</param>
public sealed class AssetBundleManifest(IReadOnlyDictionary<string, string[]> dependencies)
{
    /// <summary>For the content folder, whose packs have no dependencies.</summary>
    public static AssetBundleManifest Empty { get; } = new(new Dictionary<string, string[]>());

    /// <param name="text">JSON: an array of dependencies for each pack.</param>
    public static AssetBundleManifest Read(string text) => new(
        JsonDocument.Parse(text).RootElement.EnumerateObject().ToDictionary(pack => pack.Name, pack => pack.Value.EnumerateArray().Select(name => name.GetString()!).ToArray()));

    public string[] GetAllDependencies(string packName) => dependencies.GetValueOrDefault(packName) ?? [];

    public string[] GetAllAssetBundlesWithVariant() => [.. dependencies.Keys.Where(static name => name.Contains('.') && !name.EndsWith(AppSetting.ExtName, StringComparison.Ordinal))];
}
