using System.Numerics;
using System.Runtime.CompilerServices;

namespace Ternalis;

// Positions of the home screen's counters, by the names of the properties that set and read them.
internal sealed class CounterPlaces
{
    private readonly Dictionary<string, Vector3> _places = [];

    public Vector3? Find([CallerMemberName] string name = "") => _places.TryGetValue(name, out var place) ? place : null;

    public void Set(Vector3 place, [CallerMemberName] string name = "") => _places.TryAdd(name, place);

    public void Forget() => _places.Clear();
}
