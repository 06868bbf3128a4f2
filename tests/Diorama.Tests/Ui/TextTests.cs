/*
 * Checks how texts break into lines, how wide they become, how gradients cut their letters and how
 * glyphs reach the atlas. Tests that measure letters start a headless session first, because
 * Session.Current supplies the reader, theme and fonts, and disposing it ends that state. The
 * gradient and word-break tests call GradientSetter and LineBreaks directly and need no session.
 * Widths are compared between two labels or with fractions of a measured width, so that no font's
 * exact measures are written down here.
 */
using System.Numerics;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Ui;

public class TextTests
{
    /// <summary>
    /// At 5.5, five full-width letters of size 1 fit, but "。" may not begin a line, so "包" moves
    /// down with it and the lines hold 4, 5 and 1 letters. A word wider than the line is cut
    /// inside, as "extraordinary" shows.
    /// </summary>
    [Theory]
    [InlineData("find three toys", 4, "find|three|toys")]
    [InlineData("one\ntwo", 20, "one|two")]
    [InlineData("Prêt ? Oui", 4, "Prêt ?|Oui")]
    [InlineData("无敌大礼包。再来一次", 5.5f, "无敌大礼|包。再来一|次")]
    [InlineData("extraordinary", 3, "extra|ordina|ry")]
    [InlineData("-60% off", 3, "-60%|off")]
    public void Lines_end_where_the_language_allows(string text, float width, string lines)
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var block = new TextBlock();
        Session.Current.Ui.TextReader.Read(text, new TextStyle(1, false, false, false), block.Letters);

        block.Break(width, false);

        // Each line is a range of indices into Letters. The space or line feed at a break lies in
        // neither range, so "find three" gives "find|three" without a blank.
        Assert.Equal(lines, string.Join('|', block.Lines.Select(line => string.Concat(block.Letters[line.From..line.End].Select(letter => char.ConvertFromUtf32(letter.Character))))));
    }

    [Fact]
    public void The_space_before_a_word_is_as_wide_before_every_letter()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        // Subtracting the single letter leaves what the dot and the space add. Kerning between the
        // space and "V" would make the two differences unequal.
        Assert.Equal(Width(". n") - Width("n"), Width(". V") - Width("V"), 0.01f);
        static float Width(string text) => new Label("text") { Text = text }.TextSize.X;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Two_spaces_are_as_wide_as_one(bool isVerbatim)
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        Assert.Equal(Width("¤ 4.99"), Width("¤  4.99"), 0.01f);
        float Width(string text) => new Label("price") { Text = text, IsVerbatim = isVerbatim }.TextSize.X;
    }

    [Theory]
    [InlineData("<b>win</b>", "win")]
    [InlineData("<color=#94FF34>w</color>[color=#FF0000AA]in[/color]", "win")]
    [InlineData("<c>win", "<c>win")]
    [InlineData("<color=red>win", "<color=red>win")]
    [InlineData("[b]win", "[b]win")]
    [InlineData("1 < 2 > 0", "1 < 2 > 0")]
    public void Unknown_markup_prints_as_it_is(string text, string shown)
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        // Widths stand in for the printed letters: markup that is understood adds none, while an
        // unknown tag is as wide as its characters.
        Assert.Equal(new Label("a") { Text = shown }.TextSize.X, new Label("b") { Text = text }.TextSize.X, 0.01f);
    }

    /// <summary>
    /// The letters without margins cover 10-110 and 110-210. One gradient over 10-210 has its
    /// middle at 110, between the letters; one for each letter has it at 60 and 160, which cuts
    /// every letter once more. The margins become pieces of their own.
    /// </summary>
    [Theory]
    [InlineData(false, "0-10 10-110 100-110 110-120 110-210 210-220")]
    [InlineData(true, "0-10 10-60 60-110 100-110 110-120 110-160 160-210 210-220")]
    public void A_gradient_runs_through_the_whole_text_or_each_letter(bool perLetter, string pieces)
    {
        var (black, red, white) = (Rgba.Hex("#000000"), Rgba.Hex("#FF0000"), Rgba.Hex("#FFFFFF"));
        // Two lines with one letter each, 100 high plus the atlas's margin of 10.
        List<GlyphSpot> glyphs = [.. new[] { 0, 100 }.Select(y => new GlyphSpot(new Area(0, 0, 50, 120), new Area(0, y, 50, 120), white, white))];

        GradientSetter.Set(glyphs, new TextGradient([new(0, black), new(0.5f, red), new(0.5f, white), new(1, white)], perLetter));

        // Neighbouring glyphs overlap by their margins, so two pieces start at 110; the height
        // puts 110-120 before 110-210.
        glyphs.Sort((one, other) => (one.Area.Y, one.Area.Height).CompareTo((other.Area.Y, other.Area.Height)));
        Assert.Equal(pieces, string.Join(' ', glyphs.Select(glyph => $"{glyph.Area.Y:0}-{glyph.Area.Y + glyph.Area.Height:0}")));
        // The first piece above the margin runs from black at its bottom to red at its top. Green
        // stays 0 there, because the two stops at 0.5 make a hard edge and white begins only above
        // it.
        Assert.Equal(0, glyphs[1].Bottom.R, 0.01f);
        Assert.Equal(1, glyphs[1].Top.R, 0.01f);
        Assert.Equal(0, glyphs[1].Top.G);
        // The atlas counts rows the other way: the lowest 10 units of the letter take rows 110 to
        // 120 of its 120.
        Assert.Equal(new Area(0, 110, 50, 10), glyphs[0].Glyph);
    }

    [Fact]
    public void A_text_shrinks_to_its_box_but_not_below_half()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var label = new Label("label") { Text = "Continue", FontSize = 100, Shrink = true, Size = new Vector2(1000, 150) };
        var full = label.TextSize.X;

        // The lower bound matters too: the text must use the room it has and not drop straight to
        // half.
        label.Size = new Vector2(full * 0.8f, 150);
        Assert.InRange(label.TextSize.X, full * 0.7f, full * 0.8f);
        label.Size = new Vector2(full * 0.1f, 150);
        Assert.Equal(full / 2, label.TextSize.X, 0.5f);
        // The new text is measured afresh, yet still hits the limit: size 100 halved equals an
        // unshrunk label of size 50.
        label.Text = "Go";
        Assert.Equal(new Label("other") { Text = "Go", FontSize = 50 }.TextSize.X, label.TextSize.X, 0.5f);
    }

    [Fact]
    public void A_short_word_shrinks_rather_than_break()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        // Five full-width letters at size 100 need about 500 of the 450 units. A height of at most
        // 120 shows that they shrank onto one line instead of wrapping.
        var label = new Label("label") { Text = "あきらめる", FontSize = 100, Shrink = true, Wrap = true, Size = new Vector2(450, 400) };

        Assert.InRange(label.TextSize.Y, 1, 120);
    }

    [Theory]
    [InlineData("盤にアイテムが", "盤に|アイテムが")]
    [InlineData("コイン120枚、このまま", "コイン|120枚、|このまま")]
    [InlineData("ライフの回復が早くなる", "ライフの|回復が|早くなる")]
    [InlineData("お金をもらう", "お金を|もらう")]
    [InlineData("收集金币", "收|集|金|币")]
    public void Lines_end_between_words(string text, string parts)
    {
        // A bar follows each letter after which a break is allowed; the last has no successor and
        // gets none. Whether the text contains kana is passed along: the Chinese example has none
        // and may break after every letter.
        var allowed = text.Select((letter, i) => i + 1 < text.Length && LineBreaks.Allowed(letter, text[i + 1], 0, text.Any(other => LineBreaks.IsKana(other))) ? $"{letter}|" : $"{letter}");

        Assert.Equal(parts, string.Concat(allowed));
    }

    [Fact]
    public void Characters_without_a_font_are_drawn_in_every_language()
    {
        using var session = Headless.Start();
        var fonts = Session.Current.Ui.Fonts;
        // The second round shows that the glyph is prepared again after Use, and not taken for one
        // already uploaded.
        for (var i = 0; i < 2; i++)
        {
            fonts.Use(); // as after a change of language
            fonts.Atlas.Find(fonts.Find('?', light: false, number: false), 40);
            Assert.NotNull(fonts.Atlas.Prepare());
        }
    }

    [Fact]
    public void Every_row_beside_new_glyphs_is_uploaded_again()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        var fonts = Session.Current.Ui.Fonts;
        fonts.Use(Session.Current.Ui.Theme.Fonts); // as after a change of language
        var next = 0;
        // Enough letters for several rows, which come one by one.
        for (var letter = 'A'; letter <= 'z'; letter++)
        {
            // The range from 'A' to 'z' also holds signs such as '['. Without a glyph there may be
            // nothing to prepare, and the next line relies on a result.
            if (fonts.Atlas.Find(fonts.Find(letter, light: false, number: false), 200) is null)
                continue;
            var (from, end) = fonts.Atlas.Prepare()!.Value;
            // The uploaded range must begin at or before the end of the rows uploaded so far, or a
            // gap would keep its old content.
            Assert.True(from <= next, $"Row {next} above '{letter}' still shows old glyphs.");
            next = Math.Max(next, end);
        }
        // Makes sure that the letters did spread over several rows; with one row the check above
        // would prove little.
        Assert.True(next > 400);
    }

    [Fact]
    public void Digits_of_a_counter_keep_their_places()
    {
        using var session = Headless.Start(contentFolder: Repository.Content);
        Assert.Equal(Width("11:11"), Width("08:47"), 0.01f);

        static float Width(string text) => new Label("counter") { Text = text, FixedDigits = true }.TextSize.X;
    }
}
