namespace Brevonet;

/// <summary>The names of asset packs: lower case, with an ending for the kind of thing and one that all have.</summary>
internal static class PackNames
{
    private static readonly string[] Kinds = [".prefab", ".spriteatlas", ".mat"];

    public static string Asset(string path) => path.ToLowerInvariant() + AppSetting.ExtName;

    public static string Prefab(string path) => Asset(path + ".prefab");

    public static string Atlas(string name) => Asset($"{AppSetting.UIAtlasDir}{name}.spriteatlas");

    public static string Material(string name) => Asset($"Materials/{name}.mat");

    /// <summary>Where in the content a pack's assets belong, since layouts name each other by it: the path without the endings that only packs have.</summary>
    public static string PlaceOf(string packName)
    {
        var path = WithoutEnd(packName, AppSetting.ExtName);
        // The engine looks for scenes by their bare names.
        if (path.EndsWith(AppSetting.SceneExtName, StringComparison.Ordinal))
            return "scene/" + Last(WithoutEnd(path, AppSetting.SceneExtName));
        return Kinds.Aggregate(path, WithoutEnd);
    }

    /// <summary>What follows the last slash.</summary>
    public static string Last(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>The last piece of the path, up to its first dot.</summary>
    public static string LastUpToFirstDot(string path) => Last(path).Split('.')[0];

    private static string WithoutEnd(string path, string ending) => path.EndsWith(ending, StringComparison.Ordinal) ? path[..^ending.Length] : path;
}
