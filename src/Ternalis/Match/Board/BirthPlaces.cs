using System.Numerics;
using Diorama;

namespace Ternalis;

/// <summary>Returns each place of a grid once: layer by layer from the bottom, and at random within a layer.</summary>
public sealed class BirthPlaces(Func<int, IEnumerable<Vector3>> layerOf, Rng random)
{
    // Number of empty layers to try before giving up. A very narrow board has no places at all.
    private const int EmptyLayers = 4;

    private readonly List<Vector3> _free = [];
    private int _next;

    public Vector3 Take()
    {
        for (var tries = 0; _free.Count == 0 && tries < EmptyLayers; tries++)
            _free.AddRange(layerOf(_next++));
        if (_free.Count == 0)
            return new Vector3(0, _next, 0);

        var index = random.Next(0, _free.Count);
        var place = _free[index];
        _free.RemoveAt(index);
        return place;
    }
}
