using System.Globalization;
using Diorama;

namespace Ternalis;

/// <summary>When a cloud covers a part of the board, and when it leaves.</summary>
/// <param name="opens">Seconds of the level, in their order.</param>
/// <param name="closes">As many, each later than the one in <paramref name="opens"/>.</param>
public sealed class ShelterTimes(IReadOnlyList<int> opens, IReadOnlyList<int> closes)
{
    private int _index;

    public int Seconds { get; private set; }

    public bool IsOpen { get; private set; }

    /// <summary>Seconds until it opens or closes next. Below zero after the last time.</summary>
    public int Left => (IsOpen ? closes : opens)[_index] - Seconds;

    /// <summary>The cloud comes within each range of the level's row, at a time that nobody knows before.</summary>
    public static (int[] Opens, int[] Closes) Draw(ShelterLevelConfig level, Rng chance)
    {
        int[] opens = [.. level.timeRange.Select(range =>
        {
            var ends = range.Split('-');
            return chance.Next(int.Parse(ends[0], CultureInfo.InvariantCulture), int.Parse(ends[1], CultureInfo.InvariantCulture));
        })];
        return (opens, [.. opens.Zip(level.duration, (open, length) => open + length)]);
    }

    /// <summary>Another second.</summary>
    /// <returns>The seconds that were left. At 0 it has opened or closed.</returns>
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
