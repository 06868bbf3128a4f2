/*
 * Marks the spot where a throw would land, in gold on a toy and pale elsewhere. Show moves it
 * while the player aims, Pop stresses a new target, and Hide switches it off until the next Show.
 */
using System.Numerics;
using Diorama;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

public sealed class RingMark : Component
{
    private const float Height = 0.22f;
    private const float PopSize = 1.2f;
    private const float PopTime = 0.12f;

    private static readonly Rgba Pale = Rgba.Hex("#FFFFFF").Fade(0.6f);
    private static readonly Rgba Golden = Rgba.Hex("#FFE44D");

    public void Show(Vector3 place, bool isOnToy)
    {
        Node.Active = true;
        // Keeps the mark at one height, whatever the Y of the landing point.
        Node.Position = place with { Y = Height };
        Node.Get<Figure>()!.Tint = isOnToy ? Golden : Pale;
    }

    public void Pop() // the mark has moved to a toy
    {
        Node.LocalScale = new Vector3(PopSize);
        Node.Scale(1, PopTime);
    }

    public void Hide() => Node.Active = false;
}
