using System.Globalization;
using Diorama;

namespace Ternalis;

/// <summary>When a cloud covers a part of the board, and when it leaves.</summary>
/// <param name="opens">Seconds since the start of the level, in ascending order.</param>
/// <param name="closes">The end of each cloud in <paramref name="opens"/>.</param>
public sealed class ShelterTimes(IReadOnlyList<int> opens, IReadOnlyList<int> closes)
{
    private int _index;

    public int Seconds { get; private set; }

    public bool IsOpen { get; private set; }

    /// <summary>Seconds until the cloud next comes or leaves. Negative after the last time.</summary>
    public int Left => (IsOpen ? closes : opens)[_index] - Seconds;

    /// <summary>Draws a random time for each cloud within the ranges of the level's row.</summary>
    public static (int[] Opens, int[] Closes) Draw(ShelterLevelConfig level, Rng chance)
    {
        int[] opens = [.. level.timeRange.Select(range =>
        {
            var ends = range.Split('-');
            return chance.Next(int.Parse(ends[0], CultureInfo.InvariantCulture), int.Parse(ends[1], CultureInfo.InvariantCulture));
        })];
        return (opens, [.. opens.Zip(level.duration, (open, length) => open + length)]);
    }

    /// <summary>Call once a second.</summary>
    /// <returns>Seconds left before this call. At 0 the cloud has come or left.</returns>
    public int Tick()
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
