/*
 * Turns markup into coloured runs of plain text once, in the constructor, and breaks these into
 * placed pieces for a given width and font edition. Measure must run before Draw, since it fills
 * the pieces that Draw paints, and it keeps them until the width or the edition changes. A tag
 * that ReadTag doesn't accept stays in the text as it was written.
 */
using System.Numerics;
using ImGuiNET;

namespace Diorama.Tools.Gui;

/// <summary>A text with markup, wrapped into lines.</summary>
internal sealed class GuiText
{
    /// <summary>
    /// A run lasts until the Start of the next one, the last run until the end of Plain. Start
    /// counts characters of Plain, without the tags.
    /// </summary>
    private readonly List<Run> _runs = [];
    private readonly List<Piece> _pieces = [];
    private float _width = -1;
    private int _edition; // of the fonts
    private Vector2 _size;

    public GuiText(string markup)
    {
        var plain = new System.Text.StringBuilder();
        var colors = new Stack<uint>();
        var bold = 0;
        for (var i = 0; i < markup.Length;)
        {
            if (markup[i] == '<' && markup.IndexOf('>', i) is > 0 and var end && ReadTag(markup.AsSpan(i + 1, end - i - 1), colors, ref bold))
            {
                i = end + 1;
                continue;
            }
            // Bold is only another color here, and an open color tag takes precedence over it.
            var color = colors.Count > 0 ? colors.Peek() : bold > 0 ? GuiLook.Bold : GuiLook.Plain;
            if (_runs.Count == 0 || _runs[^1].Color != color)
                _runs.Add(new Run(plain.Length, color));
            plain.Append(markup[i++]);
        }
        Plain = plain.ToString();
    }

    public string Plain { get; }

    public Vector2 Measure(float width, int edition)
    {
        if (width == _width && edition == _edition)
            return _size;
        (_width, _edition, _size) = (width, edition, Vector2.Zero);
        _pieces.Clear();
        var font = ImGui.GetFont();
        // Advances are given for the font's own size, so they are scaled to the size in use.
        var scale = ImGui.GetFontSize() / font.FontSize;
        var (start, lastBreak, x) = (0, 0, 0f);
        for (var i = 0; i < Plain.Length; i++)
        {
            var character = Plain[i];
            if (character == '\n')
            {
                EndLine(start, i);
                (start, lastBreak, x) = (i + 1, i + 1, 0);
                continue;
            }
            x += font.GetCharAdvance(character) * scale;
            // A line keeps at least one character, even one wider than the width; otherwise the
            // loop would never advance.
            if (x > width && i > start)
            {
                var end = lastBreak > start ? lastBreak : i;
                EndLine(start, end);
                (start, lastBreak, x) = (end, end, 0);
                // The characters after the break are measured again, since they now begin a new
                // line at x = 0.
                i = end - 1;
            }
            else if (character == ' ' || character > '\u2E80') // Chinese lines may break after any character
                lastBreak = i + 1;
        }
        EndLine(start, Plain.Length);
        return _size;
    }

    public void Draw(Vector2 corner)
    {
        var canvas = ImGui.GetWindowDrawList();
        foreach (var piece in _pieces)
            canvas.AddText(corner + piece.Place, piece.Color, piece.Text);
    }

    private void EndLine(int start, int end)
    {
        var place = new Vector2(0, _size.Y);
        // A line can span several runs: with runs at 0 and 6, the line from 4 to 8 gives the
        // pieces 4 to 6 and 6 to 8.
        for (var i = 0; i < _runs.Count; i++)
        {
            var from = Math.Max(start, _runs[i].Start);
            var to = Math.Min(end, i + 1 < _runs.Count ? _runs[i + 1].Start : Plain.Length);
            if (from >= to)
                continue;
            var text = Plain[from..to];
            _pieces.Add(new Piece(place, _runs[i].Color, text));
            place.X += ImGui.CalcTextSize(text).X;
        }
        // An empty line adds no piece, but still its height.
        _size = new Vector2(Math.Max(_size.X, place.X), _size.Y + ImGui.GetFontSize());
    }

    private static bool ReadTag(ReadOnlySpan<char> tag, Stack<uint> colors, ref int bold)
    {
        switch (tag)
        {
            case "b":
                bold++;
                return true;
            case "/b":
                bold--;
                return true;
            case "/color":
                colors.TryPop(out _);
                return true;
        }
        if (!tag.StartsWith("color=") || ColorNames.Find(tag[6..]) is not { } color)
            return false;
        colors.Push(ImGui.ColorConvertFloat4ToU32(new Vector4(color.R, color.G, color.B, color.A)));
        return true;
    }

    private readonly record struct Run(int Start, uint Color);

    private readonly record struct Piece(Vector2 Place, uint Color, string Text);
}
