namespace Brevonet;

/// <summary>The names of asset packs: lower case, with an ending for the kind of thing and one that all have.</summary>
internal static class PackNames
{
    public static string Asset(string path) => path.ToLowerInvariant() + AppSetting.ExtName;

    public static string Prefab(string path) => Asset(path + ".prefab");

    public static string Atlas(string name) => Asset($"{AppSetting.UIAtlasDir}{name}.spriteatlas");

    public static string Material(string name) => Asset($"Materials/{name}.mat");

    /// <summary>What follows the last slash.</summary>
    public static string Last(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>The last piece of the path, up to its first dot.</summary>
    public static string LastUpToFirstDot(string path) => Last(path).Split('.')[0];
}
