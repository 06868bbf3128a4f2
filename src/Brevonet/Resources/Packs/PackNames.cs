namespace Brevonet;

/// <summary>The names of asset packs: lower case, with an ending for the type of asset and a common one.</summary>
internal static class PackNames
{
    private static readonly string[] Kinds = [".prefab", ".spriteatlas", ".mat"];

    public static string Asset(string path) => path.ToLowerInvariant() + AppSetting.ExtName;

    public static string Prefab(string path) => Asset(path + ".prefab");

    public static string Atlas(string name) => Asset($"{AppSetting.UIAtlasDir}{name}.spriteatlas");

    public static string Material(string name) => Asset($"Materials/{name}.mat");

    /// <summary>The path in the content folder by which layouts refer to the pack's assets.</summary>
    public static string PlaceOf(string packName)
    {
        var path = WithoutEnd(packName, AppSetting.ExtName);
        // The engine looks scenes up without an extension.
        if (path.EndsWith(AppSetting.SceneExtName, StringComparison.Ordinal))
            return "scene/" + Last(WithoutEnd(path, AppSetting.SceneExtName));
        return Kinds.Aggregate(path, WithoutEnd);
    }

    public static string Last(string path) => path[(path.LastIndexOf('/') + 1)..];

    public static string LastUpToFirstDot(string path) => Last(path).Split('.')[0];

    private static string WithoutEnd(string path, string ending) => path.EndsWith(ending, StringComparison.Ordinal) ? path[..^ending.Length] : path;
}
