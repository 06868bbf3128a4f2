/*
 * Draws a random recorded game for a level and a hand, and returns the seconds until its win, or
 * null for a loss.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Diorama;
using Ternalis;

namespace Workshop.Days;

internal sealed class RecordedGames
{
    private readonly Dictionary<int, Games> _levels = JsonSerializer.Deserialize<Dictionary<int, Games>>(File.ReadAllText(Path.Combine(SourceTree.Root, "art/levels/played.json")))!;

    public int? Play(IndentLvConfig level, string hand)
    {
        var games = _levels[level.id];
        // Any hand but "hasty" counts as careful. At least one game must remain without the nulls,
        // or the draw below throws.
        var ends = (hand == "hasty" ? games.Hasty : games.Careful).OfType<int>().ToList();
        var end = ends[Rng.Game.Next(0, ends.Count)];
        // In a level of 120 seconds, 119 is a win and 120 a loss.
        return end >= 0 && end < level.duration ? end : null;
    }

    // Seconds until the win. Negative: lost with a full row.
    private sealed record Games([property: JsonPropertyName("careful")] int?[] Careful, [property: JsonPropertyName("hasty")] int?[] Hasty);
}
