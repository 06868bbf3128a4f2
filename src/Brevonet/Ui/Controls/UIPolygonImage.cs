using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>An invisible element that accepts taps within any shape (<see cref="UiNode.HitShape"/>).</summary>
public sealed class UIPolygonImage : UiNode
{
    public UIPolygonImage(string name = "", Node? parent = null) : base(name, parent) => Hit = true;

    public IReadOnlyList<Vector2>? GetPolygonCollider() => HitShape;
}
