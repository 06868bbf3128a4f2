using System.Numerics;
using Diorama.Scenes;

namespace Diorama.Bodies;

/// <summary>Gives a node a physical body, which collides and is hit by rays.</summary>
public sealed class Solid : Component
{
    private World? _world;
    private SolidKind _kind = SolidKind.Free;
    private bool _collides = true;
    private bool _falls = true;
    private IReadOnlyList<Form> _forms = [];
    private float _mass = 1;
    private float _friction = 0.5f;
    private float _bounce = 0.1f;
    private float _damping = 0.5f;
    private float _turnDamping = 0.5f;
    private Vector3 _velocity;
    private Vector3 _turnSpeed;
    private Bounds _bounds;
    private int _boundsVersion = -1;

    public SolidKind Kind
    {
        get => _kind;
        set
        {
            if (value == _kind)
                return;
            _kind = value;
            (_velocity, _turnSpeed) = (default, default);
            Body?.Reshape();
        }
    }

    public bool Collides // if not, nothing touches the solid and rays miss it
    {
        get => _collides;
        set
        {
            if (value == _collides)
                return;
            _collides = value;
            Body?.Reshape();
        }
    }

    public bool Falls { get => _falls; set => Change(ref _falls, value); }

    public IReadOnlyList<Form> Forms // in local space; together they make one body
    {
        get => _forms;
        set
        {
            _forms = value;
            _boundsVersion = -1;
            Body?.Reshape();
        }
    }

    public float Mass { get => _mass; set => Change(ref _mass, value); }
    public float Friction { get => _friction; set => Change(ref _friction, value); }
    public float Bounce { get => _bounce; set => Change(ref _bounce, value); }
    public float Damping { get => _damping; set => Change(ref _damping, value); } // the speed is multiplied by e^-damping every second
    public float TurnDamping { get => _turnDamping; set => Change(ref _turnDamping, value); }

    public Vector3 Velocity // units per second
    {
        get => Body?.Velocity ?? _velocity;
        set
        {
            if (_kind != SolidKind.Free)
                return;
            _velocity = value;
            if (Body != null)
                Body.Velocity = value;
        }
    }

    public Vector3 TurnSpeed // degrees per second about the world axes
    {
        get => Body?.TurnSpeed ?? _turnSpeed;
        set
        {
            if (_kind != SolidKind.Free)
                return;
            _turnSpeed = value;
            if (Body != null)
                Body.TurnSpeed = value;
        }
    }

    public bool IsAsleep => Body?.IsAsleep ?? true;

    public Bounds Bounds // around the forms, in world space
    {
        get
        {
            if (_boundsVersion == Node.PoseVersion)
                return _bounds;
            _boundsVersion = Node.PoseVersion;
            return _bounds = FormBounds.Around(_forms, Node.World);
        }
    }

    internal Body? Body { get; set; } // null while the solid is disabled or below a UI node

    public void Push(Vector3 impulse) => Velocity += impulse / _mass;

    protected override void OnEnabled()
    {
        _world = Session.Current.Bodies;
        _world.Add(this);
    }

    protected override void OnDisabled()
    {
        (_velocity, _turnSpeed) = (default, default);
        _world?.Remove(this);
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;
        Body?.TakeProperties();
        Body?.Wake();
    }
}
