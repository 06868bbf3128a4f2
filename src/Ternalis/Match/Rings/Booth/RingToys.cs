/*
 * Keeps the toys in the booth by their place, from loading to recycling. Build requests a node for
 * each place, and a loaded one moves its place from _awaited to _toys. LetGo plays out a hit
 * before it removes the toy. AreGone therefore stays false while toys are loading or a hit is
 * still being shown.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Scenes;

namespace Ternalis;

internal sealed class RingToys(Node parent)
{
    public const float JoyTime = 0.5f, FlightTime = 0.6f; // seconds to show a hit, and of the flight that follows

    private readonly Dictionary<RingPlace, RingToy> _toys = [];
    private HashSet<RingPlace> _awaited = [];

    public bool AreGone => _awaited.Count == 0 && _toys.Count == 0;

    public RingToy? At(RingPlace place) => _toys.GetValueOrDefault(place);

    public void Build(IReadOnlyList<RingPlace> places)
    {
        Clear();
        // The callbacks hold on to this set, not the field. Clear empties it before another Build
        // replaces it, so a late node finds its place missing and is recycled.
        var awaited = _awaited = [.. places];
        foreach (var place in places)
            ResourceManager.Instance.GetResourceByBundleName(LoadResourceType.Prefab, place.Kind, node =>
            {
                // Remove has to run first, even without a node, because a place left in the set
                // would keep AreGone false.
                if (awaited.Remove(place) && node is not null)
                    _toys[place] = Put(node, place);
                else
                    ResourceManager.Instance.RecycleResource(node);
                // A toy that can't be loaded counts as hit, otherwise the level couldn't be won.
                place.IsRinged |= node is null;
            });
    }

    public void Clear()
    {
        // Toys still being loaded aren't needed any more and go to the pool.
        _awaited.Clear();
        foreach (var toy in _toys.Values)
            PutAway(toy);
        _toys.Clear();
    }

    public void Brush(Vector3 ring, float reach) // toys that the ring touches wobble
    {
        // Height and distance are tested separately: the ring must be below the top of the toy,
        // and within reach across the floor.
        foreach (var (place, toy) in _toys)
            if (!place.IsRinged && ring.Y < toy.Height && Vector3.Distance(ring with { Y = 0 }, place.Spot) < reach)
                toy.Wobble();
    }

    public void LetGo(RingToy toy, Node ring)
    {
        Assets.Now<Template>("effect/ring_hit")!.Create(toy.Node.Parent).Position = toy.Place.Spot + Vector3.UnitY;
        // Listeners get nodes that are still in use, and only for FlightTime: 1.1 seconds after
        // the hit, the toy is recycled and the ring destroyed.
        Delay.Call(toy, JoyTime, () => RingMessages.Caught.Send(new RingCatch(toy.Place.Kind, toy.Node, ring)));
        Delay.Call(toy, JoyTime + FlightTime, () =>
        {
            _toys.Remove(toy.Place);
            PutAway(toy);
            ring.Destroy();
            // Sent last, so that listeners already see the new value of AreGone.
            LevelMessages.ShowCleared.Send([toy.Place.Kind]);
        });
    }

    private RingToy Put(Node node, RingPlace place)
    {
        node.SetParent(parent);
        node.Active = true;
        return node.Add(new RingToy(place));
    }

    private static void PutAway(RingToy toy)
    {
        // The component goes first, while the node is still ours, because OnRemoved cleans up the
        // figure.
        toy.Remove();
        ResourceManager.Instance.RecycleResource(toy.Node);
    }
}
