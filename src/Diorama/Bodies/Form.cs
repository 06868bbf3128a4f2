/*
 * Plain data for collision shapes in local space; FormBounds and FormShapes both switch over the
 * cases and throw on an unknown one.
 */
using System.Numerics;
using Diorama.Content;

namespace Diorama.Bodies;

public abstract record Form
{
    public sealed record Box(Vector3 Size, Vector3 Center = default) : Form;
    public sealed record Ball(float Radius, Vector3 Center = default) : Form;
    public sealed record Capsule(float Radius, float Height, Vector3 Center = default) : Form;
    public sealed record Hull(Model Model) : Form;
}
