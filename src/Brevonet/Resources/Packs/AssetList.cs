/*
 * Builds a PatchManifest from file paths alone. Of walks the paths once, registers the names that
 * NamesOf gives for each, and adds a folder when its first file turns up. TryAdd lets the first
 * path that claims a name keep it, so the order of the input matters.
 */
namespace Brevonet;

/// <summary>Lists the content folder as asset packs: each file and each folder is one. Files have several names, because callers add endings.</summary>
internal static class AssetList
{
    // Audio devices play these directly from the file.
    private const string Sound = ".wav";

    private static readonly string[] Pictures = [".png", ".jpg"];

    public static PatchManifest Of(IEnumerable<string> files)
    {
        var packs = new Dictionary<string, PatchElement>();
        var folders = new HashSet<string>();
        foreach (var file in files)
        {
            foreach (var name in NamesOf(file))
                Add(name, file);
            if (file.EndsWith(Sound, StringComparison.Ordinal))
                packs.TryAdd(file, new PatchElement(file, file, "", 0, 0));

            // A path without a slash gives -1, which Max raises to 0, so its folder is the empty
            // name.
            var folder = file[..Math.Max(file.LastIndexOf('/'), 0)];
            if (!folders.Add(folder))
                continue;
            Add(folder, folder);
            if (Pictures.Contains(Path.GetExtension(file)))
                Add($"{folder}.spriteatlas", folder);
        }
        return new PatchManifest(packs);

        // Only paths are known here, so checksum, size and version stay blank.
        void Add(string name, string path) =>
            packs.TryAdd(name + AppSetting.ExtName, new PatchElement(name + AppSetting.ExtName, path, "", 0, 0));
    }

    private static IEnumerable<string> NamesOf(string file)
    {
        // For ui/a.jpg the names are ui/a.jpg, ui/a and ui/a.png. A .png yields its own name
        // twice, which TryAdd absorbs.
        var stem = Path.ChangeExtension(file, null);
        yield return file;
        yield return stem;
        if (Pictures.Contains(Path.GetExtension(file)))
            yield return stem + ".png";
        if (file.EndsWith(".xml", StringComparison.Ordinal))
            yield return stem + (file.Split('/')[0] switch { "materials" => ".mat", "scene" => AppSetting.SceneExtName, _ => ".prefab" });
    }
}
