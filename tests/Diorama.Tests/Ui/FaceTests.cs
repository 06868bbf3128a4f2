/*
 * Checks that kerning and outlines are read properly from the real font files in the content
 * folder. Open loads a font by name, and the tests look up glyphs by character and compare their
 * measures.
 */
using System.Numerics;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Ui;

public class FaceTests
{
    [Theory]
    [InlineData("fredoka-700", 'T', 'o', -0.120f)]
    [InlineData("fredoka-700", 'A', 'V', 0)]
    [InlineData("nunito-900", 'Т', 'а', -0.079f)]
    [InlineData("nunito-900", 'A', 'V', -0.066f)]
    public void Kerning_follows_the_font(string font, char left, char right, float way)
    {
        var face = Open(font);
        // The distance is a share of the font size: -0.12 moves the letters 12 closer at size 100.
        Assert.Equal(way, face.Kerning(face.Find(left), face.Find(right)), 1e-4f);
    }

    [Theory]
    [InlineData("fredoka-700", "Bg8é%ß")]
    [InlineData("nunito-900", "Жйщěř")]
    [InlineData("noto-sans-sc-900", "开赢關")]
    public void Outlines_of_letters_match_their_boxes(string font, string characters)
    {
        var face = Open(font);
        foreach (var character in characters)
        {
            var glyph = face.Find(character);
            // The outline comes as straight lines at size 1000, so the ends of these lines give
            // its extent.
            var corners = face.Outline(glyph, 1000, Vector2.Zero).SelectMany(line => new[] { line.From, line.To }).ToList();
            var box = face.Box(glyph);

            // The box is for size 1 and is scaled to match. The tolerance of 8 is 0.8% of the font
            // size.
            Assert.Equal(1000 * box.X, corners.Min(corner => corner.X), 8f);
            Assert.Equal(1000 * box.Y, corners.Min(corner => corner.Y), 8f);
            Assert.Equal(1000 * (box.X + box.Width), corners.Max(corner => corner.X), 8f);
            Assert.Equal(1000 * (box.Y + box.Height), corners.Max(corner => corner.Y), 8f);
        }
    }

    private static Face Open(string font) =>
        new(File.ReadAllBytes(Path.Combine(Repository.Content, "fonts", font + ".ttf")), font);
}
