/*
 * Turns an XML file into a material: Read goes through the attributes of the root element and
 * Apply converts each value and sets the matching property. Attributes that are left out keep the
 * defaults of Material, and child elements are ignored.
 */
using System.Xml.Linq;
using Diorama.Content;
using Diorama.Scenes;

namespace Diorama.Drawing;

/// <summary>Reads a material from an XML file: one element whose attributes are the properties in lower case.</summary>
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
            case "shading": material.Shading = AttributeText.Choice<Shading>(value); break;
            case "color": material.Color = Rgba.Hex(value); break;
            // The value is the texture's key in the asset store, not picture data.
            case "texture": material.Texture = assets.Get<Texture>(value); break;
            case "tiling": material.Tiling = AttributeText.Pair(value); break;
            case "offset": material.Offset = AttributeText.Pair(value); break;
            case "gloss": material.Gloss = AttributeText.Number(value); break;
            case "glow": material.Glow = AttributeText.Number(value); break;
            case "seethrough": material.SeeThrough = AttributeText.Flag(value); break;
            // Names are case-sensitive, so "Color" ends here too. A misspelt attribute stops the
            // reading instead of being passed over.
            default: throw new InvalidDataException($"A material has no property '{name}'.");
        }
    }
}
