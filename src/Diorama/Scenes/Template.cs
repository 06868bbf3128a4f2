using System.Xml.Linq;
using Diorama.Content;
using Diorama.Tools;
using Diorama.Tools.Figures;

namespace Diorama.Scenes;

/// <summary>A layout file, from which any number of nodes can be made.</summary>
public sealed class Template : ILoaded
{
    private LayoutElement? _root;

    private readonly int _length;

    /// <param name="length">Bytes of the file.</param>
    internal Template(XElement file, string path, int length = 0)
    {
        _length = length;
        File = file;
        Path = path;
    }

    public string Path { get; }

    /// <summary>The file in its compact form. It is understood when first needed, since the theme and the game's own words may come later than the file.</summary>
    internal LayoutElement Root => _root ??= new TemplateReader(Path).Read(File);

    internal XElement File { get; }

    LoadedObject ILoaded.Describe() => new(LoadedKind.Layout, Path, nameof(Template), _length);

    /// <summary>Reads the file and what it shows, beside the main thread, so that building never waits for a picture.</summary>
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
            // Not awaited: layouts might use each other.
            if (element.Attribute("src") is { Value.Length: > 0 } layout)
                Task.Run(() => assets.Get<Template>(layout.Value));
        }
        return new Template(root, path, file.Length);
    }

    /// <summary>Builds the whole tree; then its components are told.</summary>
    /// <param name="parent">Null: the scene, for UI layouts the layer UIMain.</param>
    public Node Create(Node? parent = null, bool active = true) => LayoutBuilder.Build(Root, parent, null, active);
}
