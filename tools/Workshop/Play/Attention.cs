using System.Numerics;
using Diorama;
using Ternalis;

namespace Workshop.Play;

/// <summary>Simulates what a player notices: the eyes rest on a place for a moment, see the objects around it and move on.</summary>
internal sealed class Attention
{
    // The radius seen at a glance, as a share of the view's width: the objects that touch the one in the middle.
    private const float Span = 0.12f;

    // Number of objects that a player remembers.
    private const int Memory = 7;

    // How much more the eyes are attracted by wanted objects, because of their colour and shape.
    private const float Pull = 3;

    private readonly HashSet<Item> _looked = [];
    private List<Sight> _known = [];

    public IReadOnlyList<Sight> Known => _known; // noticed, and still there

    public void Follow(List<Sight> seen)
    {
        var sights = seen.ToDictionary(sight => sight.Item);
        _known = [.. _known.Where(sight => sights.ContainsKey(sight.Item)).Select(sight => sights[sight.Item])];
    }

    public bool Glance(List<Sight> seen, Func<Sight, bool> isLookedFor)
    {
        var rest = seen.FindAll(sight => !_looked.Contains(sight.Item));
        if (rest.Count == 0)
        {
            _looked.Clear();
            return false; // the whole board has been seen, and the search starts again
        }

        var place = Draw(rest, sight => sight.Share * (isLookedFor(sight) ? Pull : 1)).Point;
        foreach (var sight in seen.Where(sight => Vector2.Distance(sight.Point, place) < Span * View.Width))
        {
            _looked.Add(sight.Item);
            if (Rng.Game.Next(0f, 1f) < Recognition(sight.Share) && !_known.Exists(known => known.Item == sight.Item))
                _known.Add(sight);
        }
        Forget(isLookedFor);
        return true;
    }

    // Half-hidden objects are noticed half of the time.
    private static float Recognition(float share) => Math.Clamp(1.6f * share - 0.3f, 0.05f, 0.95f);

    private static Sight Draw(List<Sight> sights, Func<Sight, float> weight)
    {
        var place = Rng.Game.Next(0f, sights.Sum(weight));
        return sights.Find(sight => (place -= weight(sight)) <= 0) ?? sights[^1];
    }

    // Forgets useless objects first, then the oldest.
    private void Forget(Func<Sight, bool> isLookedFor)
    {
        while (_known.Count > Memory)
            _known.RemoveAt(Math.Max(0, _known.FindIndex(sight => !isLookedFor(sight))));
    }
}
