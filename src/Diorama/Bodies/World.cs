/*
 * Keeps the enabled solids and runs the simulation for them. A solid has a Body just while its
 * node is in Realm.World; FollowNodes settles this and copies node changes before each step, blend
 * and cast. Step runs the simulation between BeginStep and EndStep of the bodies. The layer rules
 * in _collides decide in the broad phase which pairs may touch, and they also limit what FindWall
 * can hit.
 */
using System.Numerics;
using Diorama.Scenes;
using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Diorama.Bodies;

internal sealed class World : IBroadPhaseFilter, IDisposable
{
    private readonly List<Solid> _solids = [];
    private readonly List<RigidBody> _woken = [];
    /// <summary>
    /// Bit b of entry a tells whether layers a and b collide. The table is kept symmetric, so
    /// either order of the layers gives the same answer.
    /// </summary>
    private readonly uint[] _collides = new uint[32];
    private readonly DynamicTree.RayCastFilterPre _isWanted;
    private readonly DynamicTree.RayCastFilterPre _isWall;
    /// <summary>
    /// Both ray filters read this field, so it must be set before each ray cast.
    /// </summary>
    private uint _wantedLayers;

    public World()
    {
        Array.Fill(_collides, uint.MaxValue);
        _isWanted = shape => BodyOf(shape) is { Solid.Collides: true } body && Has(_wantedLayers, body.Layer);
        _isWall = shape => BodyOf(shape) is { Solid: { Collides: true, Kind: not SolidKind.Free } } body && Has(_wantedLayers, body.Layer);
        Simulation.BroadPhaseFilter = this;
        Gravity = new Vector3(0, -9.81f, 0);
    }

    public Jitter2.World Simulation { get; } = new()
    {
        // Otherwise the order of solving differs from process to process.
        SolveMode = SolveMode.Deterministic,
        // Extra contact points cost a quarter more time, and piles rest as well without them.
        EnableAuxiliaryContactPoints = false,
        NarrowPhaseFilter = null,
    };

    public Vector3 Gravity
    {
        get => Simulation.Gravity;
        set
        {
            Simulation.Gravity = value;
            // Sleeping bodies would otherwise hang where they are under the new gravity.
            foreach (var solid in _solids)
                solid.Body?.Wake();
        }
    }

    public void Add(Solid solid)
    {
        _solids.Add(solid);
        Admit(solid);
    }

    public void Remove(Solid solid)
    {
        _solids.Remove(solid);
        Dismiss(solid);
    }

    public bool Collides(int layerA, int layerB) => Has(_collides[layerA], layerB);

    public void SetCollides(int layerA, int layerB, bool on)
    {
        if (Collides(layerA, layerB) == on)
            return;
        // The check above proved that the bit differs, so flipping sets it right. For layers 2 and
        // 5 this flips bit 5 of entry 2 and bit 2 of entry 5; for a layer with itself a second
        // flip would undo the first.
        _collides[layerA] ^= 1u << layerB;
        if (layerA != layerB)
            _collides[layerB] ^= 1u << layerA;
        foreach (var solid in _solids)
            if (solid.Body is { } body && (body.Layer == layerA || body.Layer == layerB))
                body.LetGo();
    }

    public bool Cast(Ray ray, float length, uint layers, out RayHit hit)
    {
        // Nodes may have moved since the last step, and the ray must meet the solids where they
        // are now.
        FollowNodes();
        _wantedLayers = layers;
        // With a direction of length one, the distance found is in world units.
        var direction = Vector3.Normalize(ray.Direction);
        hit = default;
        if (!Simulation.DynamicTree.RayCast(ray.Origin, direction, length, _isWanted, null, out var shape, out var normal, out var distance))
            return false;
        var solid = BodyOf(shape!)!.Solid;
        hit = new RayHit(solid.Node, solid, ray.Origin + direction * distance, normal, distance);
        return true;
    }

    public void Wake(RigidBody body)
    {
        body.SetActivationState(true);
        _woken.Add(body);
    }

    /// <summary>
    /// Looks for a Fixed or Held solid on the way between two points; point and normal count only
    /// if the result is true.
    /// </summary>
    public bool FindWall(Body body, Vector3 from, Vector3 to, out Vector3 point, out Vector3 normal)
    {
        // An empty mask lets no layer through, so a solid that does not collide finds no walls.
        _wantedLayers = body.Solid.Collides ? _collides[body.Layer] : 0;
        // The direction is not normalized, so the distance is a share of the way: from x = 0 to 10
        // with a wall at 4 it is 0.4. A share of 0, where the ray starts in or at the wall, is no
        // hit.
        var isHit = Simulation.DynamicTree.RayCast(from, to - from, 1, _isWall, null, out _, out var side, out var share) && share > 0;
        (point, normal) = (Vector3.Lerp(from, to, share), side);
        return isHit;
    }

    public void Step()
    {
        FollowNodes();
        foreach (var solid in _solids)
            solid.Body?.BeginStep();
        Simulation.Step(Clock.FixedStep, multiThread: false);
        WakeAgain();
        foreach (var solid in _solids)
            solid.Body?.EndStep();
    }

    public void Blend(float share)
    {
        FollowNodes();
        foreach (var solid in _solids)
            solid.Body?.MoveNode(share);
    }

    public void Dispose() => Simulation.Dispose();

    /// <summary>
    /// A shape whose rigid body carries no Body as its tag matches nothing, so its pairs are
    /// dropped.
    /// </summary>
    bool IBroadPhaseFilter.Filter(IDynamicTreeProxy shapeA, IDynamicTreeProxy shapeB) =>
        BodyOf(shapeA) is { Solid.Collides: true } a && BodyOf(shapeB) is { Solid.Collides: true } b && Collides(a.Layer, b.Layer);

    /// <summary>
    /// Layers run from 0 to 31, one per bit: the mask 0b100 holds layer 2 alone.
    /// </summary>
    private static bool Has(uint layers, int layer) => (layers >> layer & 1) != 0;

    private static Body? BodyOf(IDynamicTreeProxy shape) => ((RigidBodyShape)shape).RigidBody?.Tag as Body;

    // The game only changes nodes. Its changes since the last call are copied to the simulation here.
    private void FollowNodes()
    {
        foreach (var solid in _solids)
        {
            var takesPart = solid.Node.Realm == Realm.World;
            // A node can change its realm while its solid stays enabled, so bodies are made and
            // dropped here as well as in Add and Remove. The list itself does not change, which
            // keeps the loop valid.
            if (takesPart && solid.Body == null)
                Admit(solid);
            else if (takesPart)
                solid.Body!.FollowNode();
            else
                Dismiss(solid);
        }
    }

    // Wakes the bodies again: one that falls asleep in the same step in which it is woken would stay asleep.
    private void WakeAgain()
    {
        // A body may have left the simulation since it was woken, and must then not be touched.
        foreach (var body in _woken)
            if (body.IsValid && !body.IsActive)
                body.SetActivationState(true);
        _woken.Clear();
    }

    private void Admit(Solid solid)
    {
        if (solid.Node.Realm == Realm.World)
            solid.Body = new Body(this, solid);
    }

    /// <summary>
    /// May be called again for a solid without a body, as FollowNodes does on each pass for nodes
    /// outside Realm.World.
    /// </summary>
    private static void Dismiss(Solid solid)
    {
        solid.Body?.Leave();
        solid.Body = null;
    }
}
