using System.Xml.Linq;
using Diorama.Content;
using Diorama.Tools;

namespace Diorama.Scenes;

/// <summary>A layout file, from which any number of nodes can be created.</summary>
public sealed class Template : ILoaded
{
    private LayoutElement? _root;

    private readonly int _length; // bytes

    internal Template(XElement file, string path, int length = 0)
    {
        _length = length;
        File = file;
        Path = path;
    }

    public string Path { get; }

    // Parsed on first use, since the theme and the game's own elements may be loaded later than the file.
    internal LayoutElement Root => _root ??= new TemplateReader(Path).Read(File);

    internal XElement File { get; }

    LoadedObject ILoaded.Describe() => new(LoadedKind.Layout, Path, nameof(Template), _length);

    // Loads the assets in the file, too, in the background, so that building doesn't wait for pictures.
    internal static Template Read(byte[] file, string path, AssetStore assets)
    {
        using var stream = new MemoryStream(file);
        var root = XElement.Load(stream, LoadOptions.SetLineInfo);
        foreach (var element in root.DescendantsAndSelf())
        {
            foreach (var sprite in AttributeText.Words(element.Attribute("sprite")?.Value ?? ""))
                SpriteText.Find(sprite, assets);
            if (element.Attribute("model") is { Value.Length: > 0 } model)
                assets.Get<Model>(model.Value);
            // Not awaited, since layouts may include each other.
            if (element.Attribute("src") is { Value.Length: > 0 } layout)
                Task.Run(() => assets.Get<Template>(layout.Value));
        }
        return new Template(root, path, file.Length);
    }

    // Builds the whole tree, then runs the callbacks of its components.
    public Node Create(Node? parent = null, bool active = true) => LayoutBuilder.Build(Root, parent, null, active);
}
