using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Sounds;

namespace Brevonet;

/// <summary>An open asset pack: one file, or a folder. The engine caches loaded assets and frees those that are no longer drawn.</summary>
public sealed class AssetPack
{
    private readonly string _path;

    private AssetPack(string name, string path)
    {
        Name = name;
        _path = path;
    }

    public string Name { get; } // lower case, with the extension
    public object? MainAsset { get; private set; } // of a file, or the atlas built from a folder of pictures

    internal object? FirstAsset => MainAsset ?? (Assets.List(_path) is not [var first, ..] ? null : Path.GetExtension(first) switch
    {
        ".xml" => Assets.Now<Template>(first),
        ".ogg" or ".wav" or ".mp3" => Assets.Now<SoundClip>(first),
        _ => Assets.Now<TextFile>(first),
    });

    // Downloaded files may lack an extension, so only the content shows whether it is a folder.
    private bool IsFolder => Assets.List(_path).Count > 0;

    public T? Load<T>(string assetName) where T : class =>
        MainAsset as T ?? (Find(assetName) is { } path ? Assets.Now<T>(path) : null); // a file has one asset, whatever the name

    public async Task<T?> LoadAsync<T>(string assetName) where T : class =>
        MainAsset as T ?? (Find(assetName) is { } path ? await Assets.Load<T>(path) : null);

    // Load then returns the layouts of a folder at once, with everything they show.
    internal Task LoadLayouts() =>
        Task.WhenAll(Assets.List(_path).Where(static file => Path.GetExtension(file) == ".xml").Select(Assets.Load<Template>));

    internal static async Task<AssetPack?> Open(string name, string path)
    {
        var pack = new AssetPack(name, path);
        if (!pack.IsFolder)
        {
            pack.MainAsset = await LoadFile(name, path);
            return pack.MainAsset is null ? null : pack;
        }

        // Text files are preloaded, so that tables can be read without waiting.
        var files = Assets.List(path);
        if (files.Any(file => Path.GetExtension(file) is ".png" or ".jpg"))
            pack.MainAsset = await Assets.Load<Atlas>(path);
        else
            await Task.WhenAll([Wait.Frame(time: TimeKind.Always), .. files.Where(IsText).Select(Assets.Load<TextFile>)]);
        return pack;
    }

    private static async Task<object?> LoadFile(string name, string path) => Path.GetExtension(path) switch
    {
        ".xml" when name.StartsWith("materials/", StringComparison.Ordinal) => await Assets.Load<Material>(path),
        ".xml" => await Assets.Load<Template>(path),
        ".png" or ".jpg" => await Assets.Load<Texture>(path),
        ".ogg" or ".wav" or ".mp3" => await Assets.Load<SoundClip>(path),
        _ => await Assets.Load<TextFile>(path),
    };

    private static bool IsText(string file) => Path.GetExtension(file) is ".json" or ".txt" or ".bytes";

    private string? Find(string assetName) => !IsFolder ? _path : Assets.Exists($"{_path}/{assetName}") ? $"{_path}/{assetName}" : null;
}
