using System.Numerics;
using Diorama.Scenes;
using Jitter2.Dynamics;

namespace Diorama.Bodies;

/// <summary>Links a solid with its simulated body. If both were changed, the most recent write wins.</summary>
internal sealed class Body
{
    // Bodies slower than this (units or radians a second) for this long fall asleep.
    private const float SleepSpeed = 0.5f;
    private static readonly TimeSpan SleepDelay = TimeSpan.FromSeconds(0.5);

    private readonly World _world;
    private readonly Solid _solid;
    private readonly RigidBody _rigid;
    private IReadOnlyList<Form>? _forms;
    private Vector3 _scale;

    // Half of the smallest dimension.
    private float _thickness;

    // From the node's origin to the centre of mass, in local space.
    private Vector3 _center;

    // The node's pose (not that of the centre of mass) after the last step and before it.
    private Pose _now;
    private Pose _before;

    // The node's local pose at the last check. If it differs, the game has moved the node itself; movements of the parent don't show here.
    private Pose _local;
    private int _version;
    private bool _rests;
    private Vector3 _from;

    public Body(World world, Solid solid)
    {
        _world = world;
        _solid = solid;
        _rigid = world.Simulation.CreateRigidBody();
        _rigid.Tag = this;
        _rigid.DeactivationThreshold = (SleepSpeed, SleepSpeed);
        _rigid.DeactivationTime = SleepDelay;
        Layer = solid.Node.Layer;
        Reshape();
    }

    public Solid Solid => _solid;
    public int Layer { get; private set; }
    public bool IsAsleep => !_rigid.IsActive;
    public Vector3 Velocity { get => _rigid.Velocity; set => _rigid.Velocity = value; }
    public Vector3 TurnSpeed { get => (Vector3)_rigid.AngularVelocity * 180 / MathF.PI; set => _rigid.AngularVelocity = value * MathF.PI / 180; }

    private Node Node => _solid.Node;
    private bool IsFree => _solid.Kind == SolidKind.Free;

    public void Reshape()
    {
        LetGo();
        _rigid.MotionType = IsFree ? MotionType.Dynamic : MotionType.Static;
        if (HasNewForms())
            TakeForms();
        else
            TakePlace();
        TakeProperties();
        if (!IsFree)
            return;
        (Velocity, TurnSpeed) = (_solid.Velocity, _solid.TurnSpeed);
        Wake();
    }

    public void TakeProperties()
    {
        _rigid.SetMassInertia(MathF.Max(_solid.Mass, 0.001f));
        _rigid.AffectedByGravity = _solid.Falls;
        _rigid.Friction = MathF.Max(_solid.Friction, 0);
        _rigid.Restitution = Math.Clamp(_solid.Bounce, 0, 1);
        _rigid.Damping = (Loss(_solid.Damping), Loss(_solid.TurnDamping));
    }

    public void Wake() => _world.Wake(_rigid);

    // Wakes the bodies on the other side, too: sleeping ones would hang in the air.
    public void LetGo()
    {
        foreach (var contact in _rigid.Contacts.ToArray())
        {
            _world.Wake(contact.Body1 == _rigid ? contact.Body2 : contact.Body1);
            _world.Simulation.Remove(contact);
        }
    }

    public void Leave()
    {
        LetGo();
        _world.Simulation.Remove(_rigid);
    }

    public void FollowNode()
    {
        if (Node.Layer != Layer)
        {
            Layer = Node.Layer;
            LetGo();
            Wake();
        }
        var hasMoved = IsFree ? _local != Local() : _version != Node.PoseVersion;
        if (hasMoved)
            TakePlace();
    }

    public void BeginStep()
    {
        _before = _now;
        _from = _rigid.Position;
    }

    public void EndStep()
    {
        if (!IsFree || !_rigid.IsActive && _rests)
            return;
        if (Vector3.Distance(_from, _rigid.Position) > _thickness)
            StopAtWalls();
        var rotation = (Quaternion)_rigid.Orientation;
        _now = new Pose(_rigid.Position - Vector3.Transform(_center, rotation), rotation);
        _rests = false;
    }

    public void MoveNode(float share)
    {
        if (!IsFree || _rests && _version == Node.PoseVersion)
            return;
        var pose = Pose.Between(_before, _now, share);
        Node.PutAt(pose.Position, pose.Rotation);
        Remember();
        _rests = _before == _now;
    }

    private static float Loss(float damping) => 1 - MathF.Exp(-damping * Clock.FixedStep);

    private bool HasNewForms()
    {
        // Rounded, as the world scale of turned nodes is slightly inexact and would seem to change.
        var scale = Node.WorldScale;
        scale = new Vector3(MathF.Round(scale.X, 3), MathF.Round(scale.Y, 3), MathF.Round(scale.Z, 3));
        if (_forms == _solid.Forms && _scale == scale)
            return false;
        (_forms, _scale) = (_solid.Forms, scale);
        return true;
    }

    private void TakeForms()
    {
        _rigid.ClearShapes(MassInertiaUpdateMode.Preserve);
        (var shapes, _center) = FormShapes.Build(_forms!, _scale);
        // The body is put in its place first: moving it with its shapes takes longer.
        TakePlace();
        _rigid.AddShapes(shapes, MassInertiaUpdateMode.Preserve);
        var size = FormBounds.Around(_forms!, Matrix4x4.CreateScale(_scale)).Size;
        _thickness = MathF.Min(size.X, MathF.Min(size.Y, size.Z)) / 2;
    }

    // A body that moves farther than its own thickness in one step could pass through a wall. It is stopped in front of it.
    private void StopAtWalls()
    {
        if (!_world.FindWall(this, _from, _rigid.Position, out var point, out var normal))
            return;
        var reach = Vector3.Dot(_solid.Bounds.Size / 2, Vector3.Abs(normal));
        var speed = Velocity;
        _rigid.Position = point + normal * reach;
        _rigid.Velocity = speed - normal * (Vector3.Dot(speed, normal) * (1 + _solid.Bounce));
    }

    private void TakePlace()
    {
        _before = _now = new Pose(Node.Position, Node.Rotation);
        _rigid.Orientation = _now.Rotation;
        _rigid.Position = _now.Position + Vector3.Transform(_center, _now.Rotation);
        Remember();
    }

    private void Remember() => (_local, _version) = (Local(), Node.PoseVersion);

    private Pose Local() => new(Node.LocalPosition, Node.LocalRotation);
}
