using System.Numerics;
using Ternalis;

namespace Workshop.Play;

/// <summary>The visible part of an object on the board.</summary>
internal sealed record Sight(Item Item, Vector2 Point, float Share, float Width) // in pixels of the view; the share is from 0 to 1
{
    public string Kind => Item.myName;
}
