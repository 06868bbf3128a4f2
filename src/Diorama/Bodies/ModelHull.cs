/*
 * Caches the collision hull of a model. Of finds or makes the one entry per model, whose points
 * are picked once; ShapeAt scales them and keeps the hull of the last scale it built, under a lock
 * because several threads may ask. Prepare fills that cache for scale one ahead of the first use.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Diorama.Content;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Diorama.Bodies;

internal sealed class ModelHull(Model model)
{
    private const int MaxPoints = 40;

    private static readonly ConditionalWeakTable<Model, ModelHull> Known = []; // shared by all toys with a model, since hulls are slow to compute

    private readonly Lock _gate = new();
    private Vector3 _scale;
    private PointCloudShape? _hull;
    private Vector3 _center;

    public Vector3[] Points { get; } = HullPoints.Pick(model.Points, MaxPoints);

    public static ModelHull Of(Model model) => Known.GetValue(model, static model => new ModelHull(model));

    // May run on any thread.
    public static Model Prepare(Model model)
    {
        Of(model).ShapeAt(Vector3.One);
        return model;
    }

    public (RigidBodyShape Shape, Vector3 Center) ShapeAt(Vector3 scale)
    {
        lock (_gate)
        {
            // A shape belongs to one body, so callers get clones and the cached hull stays
            // unattached.
            if (_hull != null && _scale == scale)
                return (_hull.Clone(), _center);

            var points = Array.ConvertAll(Points, point => point * scale);
            var low = points.Aggregate(Vector3.Min);
            var size = points.Aggregate(Vector3.Max) - low;
            // Points that are nearly flat span no usable volume, so a thickened box around them
            // stands in. It is not cached, and an earlier hull stays.
            if (MathF.Min(size.X, MathF.Min(size.Y, size.Z)) < FormShapes.MinSize)
                return (new BoxShape(Vector3.Max(size, new Vector3(FormShapes.MinSize))), low + size / 2);

            (_scale, _hull) = (scale, new PointCloudShape(Array.ConvertAll(points, point => (JVector)point)));
            // The centre must be read before the shift, which then moves the centre of mass to the
            // shape's origin.
            _hull.CalculateMassInertia(out _, out var center, out _);
            _center = center;
            _hull.Shift = -center;
            return (_hull.Clone(), _center);
        }
    }
}
