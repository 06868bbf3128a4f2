namespace Diorama;

/// <summary>A small random generator of our own, so that a seed gives the same game with every runtime version.</summary>
public sealed class Rng(ulong seed)
{
    private ulong _state = seed;

    public static Rng Game => Session.Current.Rng; // for everything that decides the game

    public int Next(int min, int end) // end is exclusive
    {
        if (end <= min)
            return min;
        var span = (ulong)((long)end - min);
        return (int)(min + (long)Math.BigMul(Draw(), span, out _));
    }

    public float Next(float min, float max) => min + (max - min) * ((Draw() >> 40) / (float)0xFFFFFF);

    public T Pick<T>(IReadOnlyList<T> items) =>
        items.Count > 0 ? items[Next(0, items.Count)] : throw new ArgumentException("There is nothing to pick from.", nameof(items));

    public void Shuffle<T>(IList<T> items)
    {
        for (var i = items.Count - 1; i > 0; i--)
        {
            var other = Next(0, i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }

    // This is the SplitMix64 generator.
    private ulong Draw()
    {
        _state += 0x9E3779B97F4A7C15;
        var mixed = (_state ^ _state >> 30) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ mixed >> 27) * 0x94D049BB133111EB;
        return mixed ^ mixed >> 31;
    }
}
