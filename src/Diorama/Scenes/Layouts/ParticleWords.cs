/*
 * Defines the "particles" element as one chain of attributes on an ElementKind. Nearly all setters
 * replace a single property of the Spec with a changed copy, so they can run in any order without
 * losing each other's values; "play" sets PlayOnStart instead. The helpers below parse lists and
 * shapes. Since a text is read once, components built from the same element receive the same
 * arrays.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Drawing.Effects;

namespace Diorama.Scenes;

/// <summary>The attributes of the element "particles"; content/effect/README.md explains them.</summary>
internal static class ParticleWords
{
    /// <summary>
    /// The factory ignores the element's name and adds a Particles to the node that it gets. The
    /// argument after each name is the default, used for a page of a state when neither that page
    /// nor the element has a value. Where Pair reads the text, "1" becomes (1, 1) and "0.5 2"
    /// becomes (0.5, 2). "burst" is cut to a whole number, so 2.9 counts as 2.
    /// </summary>
    public static ElementKind Kind { get; } = ElementKind.Of((_, node) => node.Add(new Particles()))
        .With<Particles, Sprite[]>("sprite", "", Sprites, static (particles, value) => particles.Spec = particles.Spec with { Sprites = value })
        .Number<Particles>("burst", 0, static (particles, value) => particles.Spec = particles.Spec with { Burst = (int)value })
        .Number<Particles>("rate", 0, static (particles, value) => particles.Spec = particles.Spec with { Rate = value })
        .With<Particles, Vector2>("life", "1", AttributeText.Pair, static (particles, value) => particles.Spec = particles.Spec with { Life = value })
        .With<Particles, Vector2>("speed", "0", AttributeText.Pair, static (particles, value) => particles.Spec = particles.Spec with { Speed = value })
        .Number<Particles>("spread", 360, static (particles, value) => particles.Spec = particles.Spec with { Spread = value })
        .With<Particles, float[]>("size", "1", Steps, static (particles, value) => particles.Spec = particles.Spec with { Size = value })
        .Number<Particles>("vary", 0, static (particles, value) => particles.Spec = particles.Spec with { Vary = value })
        .With<Particles, Rgba[]>("color", "#FFFFFF", Colors, static (particles, value) => particles.Spec = particles.Spec with { Color = value })
        .With<Particles, Rgba[]>("tints", "#FFFFFF", Colors, static (particles, value) => particles.Spec = particles.Spec with { Tints = value })
        .Vector<Particles>("gravity", "0 0 0", static (particles, value) => particles.Spec = particles.Spec with { Gravity = value })
        .Number<Particles>("drag", 0, static (particles, value) => particles.Spec = particles.Spec with { Drag = value })
        .With<Particles, Vector2>("turn", "0", AttributeText.Pair, static (particles, value) => particles.Spec = particles.Spec with { Turn = value })
        .Flag<Particles>("upright", false, static (particles, value) => particles.Spec = particles.Spec with { IsUpright = value })
        .Flag<Particles>("aligned", false, static (particles, value) => particles.Spec = particles.Spec with { IsAligned = value })
        .With<Particles, ParticleShape>("shape", "point", Shape, static (particles, value) => particles.Spec = particles.Spec with { Shape = value })
        .Flag<Particles>("shines", false, static (particles, value) => particles.Spec = particles.Spec with { Shines = value })
        .Flag<Particles>("trails", false, static (particles, value) => particles.Spec = particles.Spec with { Trails = value })
        .Number<Particles>("delay", 0, static (particles, value) => particles.Spec = particles.Spec with { Delay = value })
        .Number<Particles>("length", 1, static (particles, value) => particles.Spec = particles.Spec with { Length = value })
        .Flag<Particles>("loop", false, static (particles, value) => particles.Spec = particles.Spec with { Loops = value })
        .Flag<Particles>("play", true, static (particles, value) => particles.PlayOnStart = value);

    /// <summary>
    /// Names without a sprite are dropped, so the array can be shorter than the list of words, and
    /// the default "" gives an empty one.
    /// </summary>
    private static Sprite[] Sprites(string text) => [.. AttributeText.Words(text).Select(SpriteText.Find).OfType<Sprite>()];

    /// <summary>
    /// Any count is accepted, in the order of the text: "0 1 0.5" gives three steps. One bad word
    /// throws and rejects the whole list.
    /// </summary>
    private static float[] Steps(string text) => [.. AttributeText.Words(text).Select(word => AttributeText.Number(word))];

    /// <summary>
    /// Each word can be a hex colour or a theme name. The theme is that of the current session,
    /// which must therefore exist when the text is read.
    /// </summary>
    private static Rgba[] Colors(string text) => [.. AttributeText.Words(text).Select(AttributeText.Color)];

    // Parses "point", "ball r", "ring r" or "box w h d".
    private static ParticleShape Shape(string text)
    {
        var words = AttributeText.Words(text);
        // The numbers after the kind go through Triple: "ball 2" gives (2, 2, 2), "box 4 1 3"
        // gives (4, 1, 3), and "point" alone gives zero.
        return new ParticleShape(
            AttributeText.Choice<ParticleShapeKind>(words[0]),
            words.Length == 1 ? Vector3.Zero : AttributeText.Triple(string.Join(' ', words.Skip(1))));
    }
}
