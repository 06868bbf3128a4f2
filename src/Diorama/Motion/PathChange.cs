/*
 * Moves a node along a smooth curve through the given points, from where it is when the tween
 * begins. Begin must run before Apply, since it reads that start and gives each point a time,
 * which At uses to find the segment.
 */
using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Motion;

internal sealed class PathChange(Node node, IReadOnlyList<Vector3> points, bool isLocal) : Change(node, Channels.Place)
{
    private readonly Vector3[] _points = [Vector3.Zero, .. points];
    private readonly float[] _times = new float[points.Count + 1];

    public override void Begin()
    {
        _points[0] = isLocal ? node.LocalPosition : node.Position;
        // Points 3 and then 1 apart get the times 0, 3 and 4, so a way of 0.75 lies exactly on the
        // first given point.
        for (var i = 1; i < _points.Length; i++)
            _times[i] = _times[i - 1] + Math.Max(Vector3.Distance(_points[i - 1], _points[i]), 1e-6f);
    }

    public override void Apply(float way)
    {
        var place = At(way * _times[^1]);
        if (isLocal)
            node.LocalPosition = place;
        else
            node.Position = place;
    }

    private Vector3 At(float time)
    {
        if (_points.Length < 2)
            return _points[0];
        var i = 0;
        // Stops at the last segment, so that a way above 1 continues its curve.
        while (i < _points.Length - 2 && time > _times[i + 1])
            i++;
        var length = _times[i + 1] - _times[i];
        var share = (time - _times[i]) / length;
        var rest = 1 - share;
        // A Hermite curve, whose times are the distances between the points, so that the speed hardly changes.
        return _points[i] * (rest * rest * (1 + 2 * share))
            + _points[i + 1] * (share * share * (1 + 2 * rest))
            + Speed(i) * (length * share * rest * rest)
            - Speed(i + 1) * (length * share * share * rest);
    }

    // The tangent at a point, parallel to the line between its neighbours.
    private Vector3 Speed(int point)
    {
        // At either end, the point itself replaces the missing neighbour.
        var before = Math.Max(point - 1, 0);
        var after = Math.Min(point + 1, _points.Length - 1);
        return (_points[after] - _points[before]) / (_times[after] - _times[before]);
    }
}
