/*
 * Parses label attributes that pack several values into one text, and applies them. Outline and
 * Shadow return a colour that is null if it is absent or "edge", and their setters turn it into
 * label properties.
 */
using System.Numerics;
using Diorama.Ui;

namespace Diorama.Scenes;

/// <summary>Parses the compound attributes of texts. The colour "edge" is the edge colour of the panel below the text.</summary>
internal static class TextWords
{
    public static (float, Rgba?) Outline(string text) // "6 #7A3B10"
    {
        var words = AttributeText.Words(text);
        return (AttributeText.Number(words[0]), Color(words, 1));
    }

    /// <summary>
    /// "6" and "6 edge" both arrive without a colour and set TakesEdgeColor; "0" doesn't, as there
    /// is no outline to colour. A later call with a colour clears the flag again.
    /// </summary>
    public static void SetOutline(Label label, (float Width, Rgba? Color) outline)
    {
        label.OutlineWidth = outline.Width;
        label.OutlineColor = outline.Color ?? default;
        label.TakesEdgeColor = outline.Width > 0 && outline.Color == null;
    }

    public static (Vector2, Rgba?) Shadow(string text) // "0 -6 #7A3B10"
    {
        var words = AttributeText.Words(text);
        return words.Length < 2
            ? throw new FormatException($"'{text}' should be x, y and a colour.")
            : (new Vector2(AttributeText.Number(words[0]), AttributeText.Number(words[1])), Color(words, 2));
    }

    public static void SetShadow(Label label, (Vector2 Offset, Rgba? Color) shadow)
    {
        label.ShadowOffset = shadow.Offset;
        label.ShadowColor = shadow.Color ?? default;
    }

    // "0 #7A3B10 0.5 gold 1 #FFFFFF", from bottom to top. With "letter" in front, the gradient applies to each letter.
    public static TextGradient? Gradient(string text)
    {
        // "letter 0 gold 1 #FFFFFF" loses its first word and is cut into the pairs (0, gold) and
        // (1, #FFFFFF). An odd word is left alone in the last chunk and throws.
        var words = AttributeText.Words(text);
        var isPerLetter = words is ["letter", ..];
        var stops = words.Skip(isPerLetter ? 1 : 0).Chunk(2).Select(static pair => pair is [var at, var color]
            ? new GradientStop(AttributeText.Number(at), AttributeText.Color(color))
            : throw new FormatException($"'{pair[0]}' has no colour."));
        // The query runs only here, when the stops are spread into the list, so that is where a
        // bad pair throws.
        return words.Length == 0 ? null : new TextGradient([.. stops], isPerLetter);
    }

    /// <summary>
    /// Looks up and parses the styles now, so a wrong name fails here and not when the label is
    /// styled. Attributes that "text" doesn't know are skipped. Setters run in the order of the
    /// styles, so the last one wins.
    /// </summary>
    public static Action<Label> Caption(string styles) // for the label inside a button or text field
    {
        var kind = UiWords.All["text"];
        var theme = Session.Current.Ui.Theme;
        var setters = new List<Action<object>>();
        foreach (var style in AttributeText.Words(styles))
        {
            var attributes = theme.Style(style) ?? throw new FormatException($"There is no style '{style}'.");
            setters.AddRange(attributes.Where(pair => kind.Find(pair.Key) != null).Select(pair => kind.Find(pair.Key)!.Read(pair.Value)));
        }
        return label => setters.ForEach(set => set(label));
    }

    private static Rgba? Color(string[] words, int index) =>
        words.Length <= index || words[index] == "edge" ? null : AttributeText.Color(words[index]);
}
