using System.Numerics;

namespace Ternalis;

public sealed class RingRules(IReadOnlyList<RingPlace> places, int rings)
{
    public const float UsualReach = 1.4f; // distance from a toy at which a throw still hits it

    private const float ReachForMiss = 0.5f;

    public const float Hole = 1.95f; // radius of the hole in a ring; a toy counts as hit if its centre is inside

    public IReadOnlyList<RingPlace> Places => places;
    public int RingsLeft { get; private set; } = rings;
    public int HitsInARow { get; private set; }
    public float Reach { get; private set; } = UsualReach; // grows with each miss, so that the next throws hit more easily
    public bool IsBoardEmpty => places.All(static place => place.IsRinged);

    public RingPlace? Aim(Vector3 landing) => Nearest(landing, Reach);

    public RingPlace? Around(Vector3 ring) => Nearest(ring, Hole); // for a ring that has come to rest

    public void Throw(RingPlace? target, bool isFree)
    {
        if (!isFree)
            RingsLeft--;
        if (target is not null)
            target.IsAwaited = true;
    }

    public void Hit(RingPlace place)
    {
        (place.IsAwaited, place.IsRinged) = (false, true);
        HitsInARow++;
        Reach = UsualReach;
    }

    public void Miss()
    {
        HitsInARow = 0;
        Reach += ReachForMiss;
    }

    private RingPlace? Nearest(Vector3 point, float reach)
    {
        RingPlace? nearest = null;
        foreach (var place in places)
        {
            var distance = Vector2.Distance(new Vector2(place.Spot.X, place.Spot.Z), new Vector2(point.X, point.Z));
            if (distance > reach || place.IsRinged || place.IsAwaited)
                continue;
            (nearest, reach) = (place, distance);
        }
        return nearest;
    }
}
