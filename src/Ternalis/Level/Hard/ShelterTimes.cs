using System.Globalization;
using Diorama;

namespace Ternalis;

// Seconds since the start of the level at which the clouds come and leave, in ascending order.
public sealed class ShelterTimes(IReadOnlyList<int> opens, IReadOnlyList<int> closes)
{
    private int _index;

    public int Seconds { get; private set; }
    public bool IsOpen { get; private set; }
    public int Left => (IsOpen ? closes : opens)[_index] - Seconds; // until the cloud next comes or leaves; negative after the last time

    public static (int[] Opens, int[] Closes) Draw(ShelterLevelConfig level, Rng chance)
    {
        int[] opens = [.. level.timeRange.Select(range =>
        {
            var ends = range.Split('-');
            return chance.Next(int.Parse(ends[0], CultureInfo.InvariantCulture), int.Parse(ends[1], CultureInfo.InvariantCulture));
        })];
        return (opens, [.. opens.Zip(level.duration, (open, length) => open + length)]);
    }

    public int Tick() // once a second; returns the seconds left, 0 when the cloud has just come or left
    {
        Seconds++;
        var left = Left;
        if (left != 0)
            return left;
        IsOpen = !IsOpen;
        if (!IsOpen && _index < opens.Count - 1)
            _index++;
        return 0;
    }
}
