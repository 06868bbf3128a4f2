using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>Shows a 3D object inside a rectangle.</summary>
public class ModelBox : UiNode
{
    private readonly Node _stand;
    private Vector3 _pose = new(0, 180, 0);
    private bool _fit = true;
    private bool _isResized;
    private float _spin;
    private float _turned;
    private Rgba _tint = new(1, 1, 1);

    public ModelBox(string name = "", Node? parent = null) : base(name, parent) => _stand = new Node("Stand", this);

    public Node? Shown { get; private set; }

    public bool Fit { get => _fit; set => Change(ref _fit, value); } // scales the object to fill the rectangle
    public Vector3 Pose { get => _pose; set => Change(ref _pose, value); } // degrees; models face away from the viewer, so half a turn shows their front

    public float Spin // degrees per second about the vertical axis
    {
        get => _spin;
        set
        {
            Change(ref _spin, value);
            Tree?.Animate(this);
        }
    }

    // The spin is applied before the pose, so that a tilted object keeps its tilt.
    private Quaternion Posed => Turning.FromAngles(_pose) * Turning.FromAngles(new Vector3(0, _turned, 0));

    public void Show(Template? model)
    {
        // Models are loaded asynchronously, and the window may have closed meanwhile.
        if (!IsAlive)
            return;
        Shown?.Destroy();
        Shown = model?.Create(_stand);
        // Pose replaces the rotation that the object has on the board.
        if (Shown != null)
            Shown.LocalRotation = Quaternion.Identity;
        _tint = new Rgba(1, 1, 1);
        FitShown();
    }

    internal override bool Animate(float seconds)
    {
        if (_isResized)
            FitShown();
        _turned = (_turned + _spin * seconds) % 360;
        _stand.LocalRotation = Posed;
        return _spin != 0 || _isResized;
    }

    internal override void Paint(Canvas canvas)
    {
        if (Color == _tint || Shown.OrNull() is not { } shown)
            return;
        _tint = Color;
        foreach (var figure in shown.All<Figure>(true))
            figure.Tint = Color;
    }

    private protected override void OnResized()
    {
        _isResized = true;
        Tree?.Animate(this);
    }

    private void Change<T>(ref T value, T other)
    {
        value = other;
        FitShown();
    }

    private void FitShown()
    {
        var rect = Rect;
        _isResized = false;
        _stand.LocalPosition = new Vector3(rect.Center, 0);
        _stand.LocalRotation = Posed;
        _stand.LocalScale = new Vector3(LayerRoot.UnitsPerWorld);
        if (!_fit || Shown.OrNull() is not { } shown || Measure(shown) is not { } bounds)
            return;

        shown.LocalPosition -= bounds.Center;
        var reach = Reach(bounds.Size);
        if (reach.X > 0 && reach.Y > 0)
            _stand.LocalScale = new Vector3(MathF.Min(rect.Width / reach.X, rect.Height / reach.Y));
    }

    // The box around all figures, in the coordinates of the stand.
    private Bounds? Measure(Node shown)
    {
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        if (!Matrix4x4.Invert(_stand.World, out var toStand))
        {
            // A parent is still scaled to 0, so the object can't be measured yet.
            _isResized = true;
            Tree?.Animate(this);
            return null;
        }
        foreach (var figure in shown.All<Figure>(true))
        {
            if (figure.Model is not { } model)
                continue;
            var around = Placing.Around(model.Bounds, figure.Node.World * toStand);
            low = Vector3.Min(low, around.Center - around.Size / 2);
            high = Vector3.Max(high, around.Center + around.Size / 2);
        }
        return low.X > high.X ? null : new Bounds((low + high) / 2, high - low);
    }

    // The width and height of the object in its pose. A spinning object needs space for every side.
    private Vector2 Reach(Vector3 size)
    {
        if (_spin != 0)
            size = size with { X = MathF.Sqrt(size.X * size.X + size.Z * size.Z), Z = 0 };
        var turn = Matrix4x4.CreateFromYawPitchRoll(_spin != 0 ? 0 : float.DegreesToRadians(_pose.Y), float.DegreesToRadians(_pose.X), float.DegreesToRadians(_pose.Z));
        var reach = Placing.Around(new Bounds(default, size), turn).Size;
        return new Vector2(reach.X, reach.Y);
    }
}
