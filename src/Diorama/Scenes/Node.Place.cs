using System.Numerics;

namespace Diorama.Scenes;

// Position, rotation and scale. World values are calculated on demand and cached until the node or a parent moves.
public partial class Node
{
    private Vector3 _place;
    private Quaternion _turn = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private Matrix4x4 _world;
    private Quaternion _worldTurn;
    private int _poseVersion;
    private bool _isStale = true;

    public virtual Vector3 LocalPosition
    {
        get => _place;
        set
        {
            _place = value;
            MarkStale();
        }
    }

    public Quaternion LocalRotation
    {
        get => _turn;
        set
        {
            _turn = Quaternion.Normalize(value);
            MarkStale();
        }
    }

    // In degrees: about z, then x, then y, all in the parent's axes.
    public Vector3 LocalAngles { get => Turning.ToAngles(_turn); set => LocalRotation = Turning.FromAngles(value); }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            _scale = value;
            MarkStale();
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = _parent == null ? value : _parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            Settle();
            return _worldTurn;
        }
        set => LocalRotation = _parent == null ? value : Quaternion.Inverse(_parent.Rotation) * value;
    }

    public Vector3 Angles { get => Turning.ToAngles(Rotation); set => Rotation = Turning.FromAngles(value); }

    // Along the node's own axes. Ignores shearing from rotated parents with unequal scales.
    public Vector3 WorldScale
    {
        get
        {
            var unturned = World * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(Rotation));
            return new Vector3(unturned.M11, unturned.M22, unturned.M33);
        }
    }

    internal bool IsScaledAway => _scale.X == 0 || _scale.Y == 0;

    internal ref readonly Matrix4x4 World // from local to world space
    {
        get
        {
            Settle();
            return ref _world;
        }
    }

    internal int PoseVersion // changes whenever World does, for caches of derived values
    {
        get
        {
            Settle();
            return _poseVersion;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(world, inverse) : Vector3.Zero;

    public void Turn(Vector3 angles, bool aboutWorld = false) // degrees, about the node's own axes by default
    {
        if (aboutWorld)
            Rotation = Turning.FromAngles(angles) * Rotation;
        else
            LocalRotation *= Turning.FromAngles(angles);
    }

    internal void PutAt(Vector3 position, Quaternion rotation)
    {
        if (_parent is SceneRoot)
        {
            _turn = rotation;
            LocalPosition = position;
        }
        else
        {
            Rotation = rotation;
            Position = position;
        }
    }

    private void PutAt(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        var above = _parent!.WorldScale;
        LocalScale = new Vector3(Share(scale.X, above.X), Share(scale.Y, above.Y), Share(scale.Z, above.Z));
        PutAt(position, rotation);

        static float Share(float whole, float part) => part == 0 ? 0 : whole / part;
    }

    private void MarkStale()
    {
        // Everything below a stale node is stale already.
        if (_isStale || !IsAlive)
            return;
        _isStale = true;
        foreach (var child in _children)
            child.MarkStale();
    }

    private void Settle()
    {
        // The position of a UI node depends on its layout.
        if (Realm != Realm.World && IsAlive)
            _session.Ui.Settle();
        FixPose();
    }

    // Calculates the world values. Destroyed nodes keep their last ones.
    private void FixPose()
    {
        if (!_isStale || !IsAlive)
            return;
        _isStale = false;
        _poseVersion++;
        _world = Matrix4x4.CreateScale(_scale) * Matrix4x4.CreateFromQuaternion(_turn);
        _world.Translation = _place;
        _worldTurn = _turn;
        if (_parent == null)
            return;
        _parent.FixPose();
        _world *= _parent._world;
        _worldTurn = _parent._worldTurn * _turn;
    }
}
