/*
 * Draws with one Line whose points are rebuilt late in each frame, so the boxes follow moving
 * colliders. OnAdded gives the line the list _points, which OnLateFrame clears and refills. The
 * line is switched on and off and removed together with this component.
 */
using System.Numerics;
using Diorama;
using Diorama.Bodies;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Draws the boxes around a node's colliders for debugging.</summary>
public abstract class ColliderView : Component
{
    private static readonly Rgba Cyan = new(0, 1, 1);

    // Corners of the twelve edges. The bits mean right, up and away.
    private static readonly int[] Edges = [0, 1, 1, 5, 5, 4, 4, 0, 2, 3, 3, 7, 7, 6, 6, 2, 0, 2, 1, 3, 5, 7, 4, 6];

    private readonly List<Vector3> _points = [];
    private Line _line = null!;

    protected override void OnAdded() => _line = Node.Add(new Line { IsPairs = true, Color = Cyan, Points = _points });

    protected override void OnEnabled() => _line.Enabled = true;

    protected override void OnDisabled() => _line.Enabled = false;

    protected override void OnRemoved() => _line.Remove();

    protected override void OnLateFrame(float delta)
    {
        _points.Clear();
        // Skips colliders that belong to other nodes.
        foreach (var solid in Node.All<Solid>())
            if (solid.Node == Node)
                AddBox(solid.Bounds);
    }

    private void AddBox(Bounds box)
    {
        // Corner 5 is binary 101, so it lies right, down and away: the centre plus half the size
        // times (1, -1, 1). Each box adds 24 points, two per edge.
        foreach (var corner in Edges)
            _points.Add(box.Center + box.Size / 2 * new Vector3((corner & 1) == 0 ? -1 : 1, (corner & 2) == 0 ? -1 : 1, (corner & 4) == 0 ? -1 : 1));
    }
}
