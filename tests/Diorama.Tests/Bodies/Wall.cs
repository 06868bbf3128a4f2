/*
 * Adds an immovable box to a new node, centred at place with size as its full extent.
 */
using System.Numerics;
using Diorama.Bodies;
using Diorama.Scenes;

namespace Diorama.Tests.Bodies;

internal static class Wall
{
    public static void Build(Vector3 place, Vector3 size) =>
        new Node("wall") { Position = place }.Add(new Solid { Kind = SolidKind.Fixed, Forms = [new Form.Box(size)] });
}
