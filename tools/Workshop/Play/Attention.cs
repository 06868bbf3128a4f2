using System.Numerics;
using Diorama;
using Ternalis;

namespace Workshop.Play;

/// <summary>
/// What a player has noticed. The eyes rest on a place for a moment, take in what lies around it and go on. Half-hidden objects are often
/// overlooked, and only a few are kept in mind.
/// </summary>
internal sealed class Attention
{
    /// <summary>What is taken in at once around a place, as a share of the view's width: objects that touch the one in the middle.</summary>
    private const float Span = 0.12f;

    /// <summary>How many objects a player keeps in mind.</summary>
    private const int Memory = 7;

    /// <summary>What is looked for attracts the eyes from afar, by its colour and outline.</summary>
    private const float Pull = 3;

    private readonly HashSet<Item> _looked = [];
    private List<Sight> _known = [];

    /// <summary>What was noticed and is still there.</summary>
    public IReadOnlyList<Sight> Known => _known;

    /// <summary>The board has changed.</summary>
    public void Follow(List<Sight> seen)
    {
        var sights = seen.ToDictionary(sight => sight.Item);
        _known = [.. _known.Where(sight => sights.ContainsKey(sight.Item)).Select(sight => sights[sight.Item])];
    }

    /// <summary>Rests the eyes on a place where they have not been.</summary>
    /// <returns>False when they have been everywhere. They begin anew then.</returns>
    public bool Glance(List<Sight> seen, Func<Sight, bool> isLookedFor)
    {
        var rest = seen.FindAll(sight => !_looked.Contains(sight.Item));
        if (rest.Count == 0)
        {
            _looked.Clear();
            return false;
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

    /// <summary>A half-hidden object is noticed every other time.</summary>
    private static float Recognition(float share) => Math.Clamp(1.6f * share - 0.3f, 0.05f, 0.95f);

    private static Sight Draw(List<Sight> sights, Func<Sight, float> weight)
    {
        var place = Rng.Game.Next(0f, sights.Sum(weight));
        return sights.Find(sight => (place -= weight(sight)) <= 0) ?? sights[^1];
    }

    /// <summary>What is of no use goes first, then what was noticed long ago.</summary>
    private void Forget(Func<Sight, bool> isLookedFor)
    {
        while (_known.Count > Memory)
            _known.RemoveAt(Math.Max(0, _known.FindIndex(sight => !isLookedFor(sight))));
    }
}
