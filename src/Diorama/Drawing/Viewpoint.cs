using System.Numerics;

namespace Diorama.Drawing;

/// <summary>The parameters of a camera. <paramref name="HalfHeight"/> is measured at distance 1, or anywhere if flat; the screen is in pixels.</summary>
internal readonly record struct Viewpoint(Vector3 Place, Quaternion Turn, bool IsFlat, float HalfHeight, float Near, float Far, Vector2 Screen)
{
    // For reflections. For flat cameras the eye is very far away.
    public Vector3 Eye => IsFlat ? Place - Vector3.Transform(Vector3.UnitZ, Turn) * 10000 : Place;

    private float HalfWidth => HalfHeight * Screen.X / Screen.Y;

    public Ray RayAt(Vector2 screen)
    {
        var side = SideOf(screen);
        return IsFlat
            ? new Ray(Place + Vector3.Transform(new Vector3(side, 0), Turn), Vector3.Transform(Vector3.UnitZ, Turn))
            : new Ray(Place, Vector3.Normalize(Vector3.Transform(new Vector3(side, 1), Turn)));
    }

    public Vector3 ToScreen(Vector3 world) // x and y in pixels; z is the distance along the viewing axis
    {
        var seen = Vector3.Transform(world - Place, Quaternion.Conjugate(Turn));
        var share = new Vector2(seen.X / HalfWidth, seen.Y / HalfHeight) / Spread(seen.Z);
        return new Vector3((share + Vector2.One) / 2 * Screen, seen.Z);
    }

    public Vector3 ToWorld(Vector3 screen) =>
        Place + Vector3.Transform(new Vector3(SideOf(new Vector2(screen.X, screen.Y)) * Spread(screen.Z), screen.Z), Turn);

    public Box Frame(Bounds bounds) // around the seen box, in pixels
    {
        var frame = Box.Nothing;
        for (var corner = 0; corner < 8; corner++)
        {
            var seen = ToScreen(bounds.Corner(corner));
            frame = frame.With(new Vector2(seen.X, seen.Y));
        }
        return frame;
    }

    // Boxes just outside count, too, since their shadows may be visible.
    public bool Sees(Bounds bounds)
    {
        var radius = bounds.Size.Length() / 2;
        var seen = Vector3.Transform(bounds.Center - Place, Quaternion.Conjugate(Turn));
        var height = HeightAt(MathF.Max(seen.Z, Near)) / 2;
        var reach = radius * 2 + height * 0.1f;
        return seen.Z + radius > Near && MathF.Abs(seen.Y) < height + reach && MathF.Abs(seen.X) < height * Screen.X / Screen.Y + reach;
    }

    public float ShareOf(Bounds bounds) => // of the picture's height
        bounds.Size.Length() / HeightAt(MathF.Max(Vector3.Transform(bounds.Center - Place, Quaternion.Conjugate(Turn)).Z, Near));

    public Matrix4x4 ToGpu()
    {
        var view = Handedness.View(Matrix4x4.CreateFromQuaternion(Turn) * Matrix4x4.CreateTranslation(Place));
        return view * Handedness.Depth(IsFlat
            ? Matrix4x4.CreateOrthographic(HalfWidth * 2, HalfHeight * 2, Near, Far)
            : Matrix4x4.CreatePerspective(HalfWidth * 2 * Near, HalfHeight * 2 * Near, Near, Far));
    }

    public float HeightAt(float distance) => 2 * HalfHeight * (IsFlat ? 1 : distance); // of the visible area, in world units

    // The dot product with (x, y, z, 1) is the distance along the viewing axis.
    public Vector4 DistanceOf()
    {
        var way = Vector3.Transform(Vector3.UnitZ, Turn);
        return new Vector4(way, -Vector3.Dot(way, Place));
    }

    private Vector2 SideOf(Vector2 screen) => (screen / Screen * 2 - Vector2.One) * new Vector2(HalfWidth, HalfHeight);

    private float Spread(float distance) => IsFlat ? 1 : MathF.Abs(distance) < 1e-6f ? 1e-6f : distance;
}
