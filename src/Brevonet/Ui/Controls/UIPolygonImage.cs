using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Takes taps in an area of any shape, <see cref="UiNode.HitShape"/>, and can't be seen.</summary>
public sealed class UIPolygonImage : UiNode
{
    public UIPolygonImage(string name = "", Node? parent = null) : base(name, parent) => Hit = true;

    public IReadOnlyList<Vector2>? GetPolygonCollider() => HitShape;
}
