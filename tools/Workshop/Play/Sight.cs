using System.Numerics;
using Ternalis;

namespace Workshop.Play;

/// <summary>The visible part of an object on the board.</summary>
/// <param name="Point">The best point to tap, in pixels of the view.</param>
/// <param name="Share">The visible share, from 0 to 1.</param>
/// <param name="Width">The visible width in pixels.</param>
internal sealed record Sight(Item Item, Vector2 Point, float Share, float Width)
{
    public string Kind => Item.myName;
}
