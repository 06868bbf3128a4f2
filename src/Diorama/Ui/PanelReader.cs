/*
 * Turns one XML element into a PanelLook. Read takes the words of each attribute by position, and
 * absent words give zero or a default colour. Colours go through the tone first and then to the
 * theme. The words of off and tail name further panels, which Read asks the theme for while
 * building this one.
 */
using System.Xml.Linq;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Parses a panel of the theme. Its colours may refer to the parts of a tone.</summary>
internal sealed class PanelReader(Theme theme, XElement element, Dictionary<string, string> tone)
{
    /// <summary>
    /// In the tail's name, only the element's own name within the requested one is replaced, so the
    /// rest of the request carries over. An edge that isn't exactly one word falls back to the
    /// border colour.
    /// </summary>
    public PanelLook Read(string name)
    {
        // The first word is the top and the last the bottom, so a single word fills both.
        var fill = Words("fill");
        var (border, borderColor) = Band("border");
        var (lip, lipColor) = Band("lip");
        var (light, lightColor) = Band("light");
        var shadow = Words("shadow");
        return new PanelLook
        {
            Top = fill.Length > 0 ? Color(fill[0]) : default,
            Bottom = fill.Length > 0 ? Color(fill[^1]) : default,
            Radius = Number(Words("radius"), 0),
            Stroke = Number(Words("stroke"), 0),
            Border = border,
            BorderColor = borderColor,
            Lip = lip,
            LipColor = lipColor,
            Light = light,
            LightColor = lightColor,
            Sheen = Number(Words("sheen"), 0),
            ShadowDrop = Number(shadow, 0),
            ShadowBlur = Number(shadow, 1),
            ShadowColor = shadow.Length > 2 ? Color(shadow[2]) : default,
            TextEdge = Words("edge") is [var edge] ? Color(edge) : borderColor,
            Off = Words("off") is [_, ..] off ? theme.Panel(string.Join(' ', off)) : null,
            Tail = Words("tail") is [var tail] ? theme.Panel(name.Replace(element.Attribute("name")!.Value, tail)) : null,
        };
    }

    private string[] Words(string attribute) => AttributeText.Words(element.Attribute(attribute)?.Value ?? "");

    /// <summary>
    /// Needs exactly two words, width then colour. A width alone counts as no band.
    /// </summary>
    private (float Width, Rgba Color) Band(string attribute) => Words(attribute) is [var width, var color]
        ? (AttributeText.Number(width), Color(color))
        : default;

    private static float Number(string[] words, int index) => words.Length > index ? AttributeText.Number(words[index]) : 0;

    /// <summary>
    /// A word that is a key of the tone is replaced once; others reach the theme unchanged.
    /// </summary>
    private Rgba Color(string text) => theme.Color(tone.GetValueOrDefault(text, text));
}
