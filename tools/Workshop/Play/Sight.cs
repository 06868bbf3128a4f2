using System.Numerics;
using Ternalis;

namespace Workshop.Play;

/// <summary>An object as it shows on the board.</summary>
/// <param name="Point">Where it shows most, in pixels of the view: there it is tapped.</param>
/// <param name="Share">How much of it shows, from 0 to 1.</param>
/// <param name="Width">Of what shows, in pixels.</param>
internal sealed record Sight(Item Item, Vector2 Point, float Share, float Width)
{
    public string Kind => Item.myName;
}
