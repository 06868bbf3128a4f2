using System.Numerics;

namespace Diorama.Ui;

/// <summary>Breaks letters into lines. Measures are fractions of the font size, so the same letters can be used for all sizes.</summary>
internal sealed class TextBlock
{
    public const float LineHeight = 1.2f;

    public const float CapHeight = 0.7f; // of capitals, for vertical centring

    // Texts with up to this many letters count as one word, even in languages without spaces.
    private const int ShortText = 8;

    public List<Letter> Letters { get; } = [];
    public List<TextLine> Lines { get; } = [];

    public Vector2 Size { get; private set; }

    public bool CutsWords { get; private set; } // a word was too long for a line

    // Width 0 breaks only at line ends in the text. Balanced lines are about equally long.
    public void Break(float width, bool balanced)
    {
        BreakAt(width);
        if (!balanced || width <= 0 || Lines.Count is < 2 or > 4)
            return;
        // Finds the narrowest width with the same number of lines and cut words.
        var (count, cutsWords) = (Lines.Count, CutsWords);
        var (low, high) = (width / 2, width);
        for (var i = 0; i < 6; i++)
        {
            var middle = (low + high) / 2;
            BreakAt(middle);
            (low, high) = Lines.Count > count || CutsWords && !cutsWords ? (middle, high) : (low, middle);
        }
        BreakAt(high);
    }

    private void BreakAt(float width)
    {
        Lines.Clear();
        CutsWords = false;
        if (width <= 0)
            width = float.MaxValue;
        for (var from = 0; from < Letters.Count;)
            from = AddLine(from, width);
        if (Letters.Count > 0 && Letters[^1].EndsLine)
            Lines.Add(new TextLine(Letters.Count, Letters.Count, 0, 1));

        var widest = 0f;
        var height = 0f;
        foreach (var line in Lines)
        {
            widest = MathF.Max(widest, line.Width);
            height += line.Size * LineHeight;
        }
        Size = new Vector2(widest, height);
    }

    private int AddLine(int from, float width) // returns the start of the next line
    {
        var at = 0f;
        var lastBreak = -1;
        var end = from;
        for (; end < Letters.Count; end++)
        {
            var letter = Letters[end];
            if (letter.EndsLine)
                return AddLine(from, end, end + 1);
            if (!letter.IsSpace && at + letter.Advance > width + 0.001f && end > from)
            {
                CutsWords |= lastBreak < 0;
                var next = lastBreak >= 0 ? lastBreak + 1 : end;
                return AddLine(from, next, next);
            }
            at += letter.Advance;
            if (letter.MayBreakAfter && (letter.IsSpace || Letters.Count > ShortText))
                lastBreak = end;
        }
        return AddLine(from, end, end);
    }

    private int AddLine(int from, int end, int next)
    {
        while (end > from && Letters[end - 1].IsSpace)
            end--;
        var width = 0f;
        var size = 0f;
        for (var i = from; i < end; i++)
        {
            width += Letters[i].Advance;
            size = MathF.Max(size, Letters[i].Size);
        }
        Lines.Add(new TextLine(from, end, width, size > 0 ? size : 1));
        return next;
    }
}
