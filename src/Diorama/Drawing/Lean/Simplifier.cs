/*
 * Reduces a mesh by repeatedly merging one place into a neighbouring one, cheapest first, until
 * the next merge would cost more than the limit. A place is a position, which several vertices
 * with different colours or normals may share. Prepare gathers the planes around each place and
 * fills the queue, Merge works it off, and Finish builds the new model from what is left. Queued
 * merges aren't removed when their surroundings change; version numbers reveal the outdated ones.
 */
using System.Numerics;
using Diorama.Content;

namespace Diorama.Drawing.Lean;

/// <summary>Takes away the triangles of a model that nobody would miss where it is drawn small. Corners are merged into a neighbour, flattest places first; borders between colours stay where they are.</summary>
internal sealed class Simplifier
{
    private readonly ModelVertex[] _vertices;
    private readonly int[] _triangles;
    private readonly bool[] _isGone;
    private readonly int[] _placeOf;
    private readonly Vector3[] _places;
    private readonly Quadric[] _flatness;
    /// <summary>
    /// The triangles that touch each place. Between merges these lists contain no triangle that is
    /// gone.
    /// </summary>
    private readonly List<int>[] _around;
    private readonly int[] _version;
    private readonly PriorityQueue<(int From, int To, int Versions), double> _merges = new();

    private Simplifier(Model model)
    {
        _vertices = model.Vertices;
        // A copy, since merging rewrites the corners.
        _triangles = [.. model.Triangles];
        _isGone = new bool[_triangles.Length / 3];
        _places = model.Points;
        var numbers = new Dictionary<Vector3, int>(_places.Length);
        for (var i = 0; i < _places.Length; i++)
            numbers[_places[i]] = i;
        // Each vertex position has to occur among the points exactly, or the lookup throws.
        _placeOf = [.. _vertices.Select(vertex => numbers[vertex.Position])];
        _flatness = new Quadric[_places.Length];
        _around = new List<int>[_places.Length];
        _version = new int[_places.Length];
        for (var i = 0; i < _around.Length; i++)
            _around[i] = [];
    }

    /// <param name="error">How far the surface may move, as a share of the model's size.</param>
    public static Model Simplify(Model model, float error)
    {
        var simplifier = new Simplifier(model);
        simplifier.Prepare();
        // A size of 3 × 4 × 12 has length 13, so an error of 0.01 allows 0.13.
        simplifier.Merge(error * model.Bounds.Size.Length());
        return simplifier.Finish(model.Name);
    }

    private void Prepare()
    {
        for (var triangle = 0; triangle < _isGone.Length; triangle++)
        {
            var (a, b, c) = (PlaceAt(triangle, 0), PlaceAt(triangle, 1), PlaceAt(triangle, 2));
            var flatness = Quadric.Of(_places[a], _places[b], _places[c]);
            foreach (var place in (ReadOnlySpan<int>)[a, b, c])
            {
                _flatness[place] += flatness;
                _around[place].Add(triangle);
            }
        }

        // The walls have to be in place before the first offers, whose costs include them.
        HoldBorders();
        for (var place = 0; place < _places.Length; place++)
            Offer(place);
    }

    /// <summary>Where two colours meet or the surface ends, an upright wall through the border makes it dear to leave it.</summary>
    private void HoldBorders()
    {
        var edges = new Dictionary<(int From, int To), (int From, int To)>();
        for (var i = 0; i < _triangles.Length; i++)
        {
            var (from, to) = (_triangles[i], _triangles[i % 3 == 2 ? i - 2 : i + 1]);
            // Neighbouring triangles run along their common edge in opposite directions. Of (0, 1,
            // 2) and (2, 1, 3), the first stores 1→2 and the second finds it as the reverse of
            // 2→1. Edges that remain have no partner, so the surface ends there.
            if (!edges.Remove((_placeOf[to], _placeOf[from]), out var other))
                edges[(_placeOf[from], _placeOf[to])] = (from, to);
            else if (Vector3.DistanceSquared(_vertices[from].Color + _vertices[to].Color, _vertices[other.From].Color + _vertices[other.To].Color) > 0.002f)
                AddWall(from, to);
        }

        foreach (var (from, to) in edges.Values)
            AddWall(from, to);
    }

    private void AddWall(int from, int to)
    {
        var (a, b) = (_vertices[from].Position, _vertices[to].Position);
        // The wall contains the edge and the normal. Sliding along a straight border therefore
        // costs nothing extra, leaving it does. With an upright unit normal, an edge of length 2
        // gives the weight 2 · 2 · 3 = 12.
        var wall = Quadric.Of(a, b, a + _vertices[from].Normal * (b - a).Length()) * 3;
        _flatness[_placeOf[from]] += wall;
        _flatness[_placeOf[to]] += wall;
    }

    private void Merge(double limit)
    {
        while (_merges.TryDequeue(out var merge, out var cost) && cost <= limit)
        {
            var (from, to, versions) = merge;
            // Versions only grow, so the sum is unchanged only if neither place took part in a
            // merge since the offer.
            if (versions == _version[from] + _version[to] && CanMerge(from, to))
                Merge(from, to);
        }
    }

    /// <summary>Notes for a place what it would cost to merge it into each neighbour.</summary>
    private void Offer(int place)
    {
        foreach (var triangle in _around[place])
        {
            for (var corner = 0; corner < 3; corner++)
            {
                var other = PlaceAt(triangle, corner);
                // The cost is measured at the neighbour's position, because the place that
                // survives doesn't move. An edge between two triangles is offered twice; after a
                // merge the second offer is outdated.
                if (other != place)
                    _merges.Enqueue((place, other, _version[place] + _version[other]), (_flatness[place] + _flatness[other]).DistanceTo(_places[other]));
            }
        }
    }

    private bool CanMerge(int from, int to)
    {
        var shared = 0;
        foreach (var triangle in _around[from])
        {
            // Triangles with both places collapse in the merge, so their direction doesn't matter.
            if (Has(triangle, to))
            {
                shared++;
                continue;
            }

            // One unsuitable triangle prevents the whole merge. Merge relies on this check and
            // uses PartnerOf's result as an index without testing it.
            if (Turns(triangle, from, to) || PartnerOf(triangle, from, to) < 0)
                return false;
        }

        // One triangle on the edge: the surface ends here, and its rim must stay.
        return shared >= 2;
    }

    private void Merge(int from, int to)
    {
        // Collected before the corners change. The third corners of vanishing triangles belong to
        // it too, since their lists need cleaning.
        var neighbours = _around[from].SelectMany(triangle => new[] { PlaceAt(triangle, 0), PlaceAt(triangle, 1), PlaceAt(triangle, 2) }).ToHashSet();
        foreach (var triangle in _around[from])
        {
            if (Has(triangle, to))
            {
                _isGone[triangle] = true;
                continue;
            }

            _triangles[triangle * 3 + CornerOf(triangle, from)] = PartnerOf(triangle, from, to);
            _around[to].Add(triangle);
        }

        _around[from].Clear();
        // The surviving place inherits the planes, so later merges are still measured against the
        // surface from the start.
        _flatness[to] += _flatness[from];
        _version[from]++;
        _version[to]++;
        // Only now, since PartnerOf also finds vertices through the triangles that vanish.
        foreach (var place in neighbours)
            _around[place].RemoveAll(triangle => _isGone[triangle]);
        // Needs the new versions and the cleaned lists, or the offers would be outdated at once or
        // name the place that is gone.
        Offer(to);
    }

    /// <summary>Whether the triangle would face another way when one of its corners moves.</summary>
    private bool Turns(int triangle, int from, int to)
    {
        Span<Vector3> before = [_places[PlaceAt(triangle, 0)], _places[PlaceAt(triangle, 1)], _places[PlaceAt(triangle, 2)]];
        var old = Vector3.Cross(before[1] - before[0], before[2] - before[0]);
        before[CornerOf(triangle, from)] = _places[to];
        var now = Vector3.Cross(before[1] - before[0], before[2] - before[0]);
        // True from a turn of about 73°, whose cosine is 0.3. A triangle that would lose its area
        // counts too, as both sides are then 0.
        return Vector3.Dot(old, now) <= 0.3f * old.Length() * now.Length();
    }

    /// <summary>The vertex at the new place that continues the triangle's surface: of the same colour, and facing most alike.</summary>
    private int PartnerOf(int triangle, int from, int to)
    {
        var own = _vertices[_triangles[triangle * 3 + CornerOf(triangle, from)]];
        // Without a vertex of nearly the same colour whose normal is less than about 78° away, the
        // result stays -1.
        var (best, likeness) = (-1, 0.2f);
        foreach (var near in _around[to])
        {
            var index = _triangles[near * 3 + CornerOf(near, to)];
            var alike = Vector3.Dot(_vertices[index].Normal, own.Normal);
            if (alike > likeness && Vector3.DistanceSquared(_vertices[index].Color, own.Color) < 0.0005f)
                (best, likeness) = (index, alike);
        }

        return best;
    }

    private Model Finish(string name)
    {
        // Numbers the remaining vertices by first use and drops the others: a first triangle (7,
        // 3, 9) becomes (0, 1, 2).
        var numbers = new Dictionary<int, int>();
        var vertices = new List<ModelVertex>();
        var triangles = new List<int>();
        for (var i = 0; i < _triangles.Length; i++)
        {
            if (_isGone[i / 3])
                continue;
            if (!numbers.TryGetValue(_triangles[i], out var number))
            {
                numbers[_triangles[i]] = number = vertices.Count;
                vertices.Add(_vertices[_triangles[i]]);
            }

            triangles.Add(number);
        }

        return new Model(name, [.. vertices], [.. triangles]);
    }

    private int PlaceAt(int triangle, int corner) => _placeOf[_triangles[triangle * 3 + corner]];

    private bool Has(int triangle, int place) => PlaceAt(triangle, 0) == place || PlaceAt(triangle, 1) == place || PlaceAt(triangle, 2) == place;

    /// <summary>
    /// Also returns 2 if the place isn't a corner at all, so callers have to know that it is.
    /// </summary>
    private int CornerOf(int triangle, int place) => PlaceAt(triangle, 0) == place ? 0 : PlaceAt(triangle, 1) == place ? 1 : 2;
}
