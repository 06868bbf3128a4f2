using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using Diorama.Content;

namespace Diorama.Drawing;

/// <summary>Reads a material from an XML file: one element with the properties as attributes, in lower case.</summary>
internal static class MaterialReader
{
    public static Material Read(AssetStore assets, byte[] file, string path)
    {
        using var stream = new MemoryStream(file);
        var root = XDocument.Load(stream).Root!;
        var material = new Material(path);
        foreach (var attribute in root.Attributes())
            Apply(assets, material, attribute.Name.LocalName, attribute.Value);
        return material;
    }

    private static void Apply(AssetStore assets, Material material, string name, string value)
    {
        switch (name)
        {
            case "shading": material.Shading = Enum.Parse<Shading>(value, ignoreCase: true); break;
            case "color": material.Color = Rgba.Hex(value); break;
            case "texture": material.Texture = assets.Get<Texture>(value); break;
            case "tiling": material.Tiling = Pair(value); break;
            case "offset": material.Offset = Pair(value); break;
            case "gloss": material.Gloss = Number(value); break;
            case "glow": material.Glow = Number(value); break;
            case "seethrough": material.SeeThrough = bool.Parse(value); break;
            default: throw new InvalidDataException($"A material has no property '{name}'.");
        }
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    private static Vector2 Pair(string text)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return parts.Length == 1 ? new Vector2(Number(parts[0])) : new Vector2(Number(parts[0]), Number(parts[1]));
    }
}
