using System.Numerics;
using System.Runtime.CompilerServices;

namespace Ternalis;

/// <summary>Positions of the home screen's counters. Later sets are ignored until the window is resized.</summary>
internal sealed class CounterPlaces
{
    private readonly Dictionary<string, Vector3> _places = [];

    /// <param name="name">Name of the calling property.</param>
    public Vector3? Find([CallerMemberName] string name = "") => _places.TryGetValue(name, out var place) ? place : null;

    /// <inheritdoc cref="Find"/>
    public void Set(Vector3 place, [CallerMemberName] string name = "") => _places.TryAdd(name, place);

    public void Forget() => _places.Clear();
}
