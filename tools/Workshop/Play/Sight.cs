using System.Numerics;
using Ternalis;

namespace Workshop.Play;

/// <summary>An object as a player sees it.</summary>
/// <param name="Point">Where it shows most, in pixels of the view: there it is tapped.</param>
/// <param name="Size">How much of it shows, in looks that hit it.</param>
internal sealed record Sight(Item Item, Vector2 Point, int Size)
{
    public string Kind => Item.Kind;
}
