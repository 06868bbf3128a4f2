using System.Numerics;
using Diorama;

namespace Ternalis;

public sealed class BirthPlaces(Func<int, IEnumerable<Vector3>> layerOf, Rng random)
{
    private const int EmptyLayers = 4; // tried before giving up: a very narrow board has no places at all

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
