#pragma warning disable // Signatures of the contract; the file is still to be filled.
using System.Numerics;

namespace Diorama.Scenes;

public sealed class Attributes
{
    public string Text(string name, string other = "") => throw new NotImplementedException();
    public float Number(string name, float other = 0) => throw new NotImplementedException();
    public bool Flag(string name, bool other = false) => throw new NotImplementedException();
    public Rgba Color(string name, Rgba other) => throw new NotImplementedException();
    public Vector3 Vector(string name, Vector3 other = default) => throw new NotImplementedException();
    public Node? Node(string name) => throw new NotImplementedException();
}
