using System.Text.Json;

namespace Brevonet;

/// <summary>The dependencies between packs. A pack "ui.hd" is the variant "hd" of "ui".</summary>
public sealed class AssetBundleManifest(IReadOnlyDictionary<string, string[]> dependencies)
{
    // For the content folder, whose packs have no dependencies.
    public static AssetBundleManifest Empty { get; } = new(new Dictionary<string, string[]>());

    public static AssetBundleManifest Read(string text) => new( // {"pack":["dependency"]}
        JsonDocument.Parse(text).RootElement.EnumerateObject().ToDictionary(pack => pack.Name, pack => pack.Value.EnumerateArray().Select(name => name.GetString()!).ToArray()));

    public string[] GetAllDependencies(string packName) => dependencies.GetValueOrDefault(packName) ?? []; // including indirect ones

    public string[] GetAllAssetBundlesWithVariant() => [.. dependencies.Keys.Where(static name => name.Contains('.') && !name.EndsWith(AppSetting.ExtName, StringComparison.Ordinal))];
}
