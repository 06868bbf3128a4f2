using System.Text.Json;
using System.Text.Json.Serialization;
using Diorama;
using Ternalis;

namespace Workshop.Days;

/// <summary>The recorded games of the test hands, from art/levels/played.json.</summary>
internal sealed class RecordedGames
{
    private readonly Dictionary<int, Games> _levels = JsonSerializer.Deserialize<Dictionary<int, Games>>(File.ReadAllText(Path.Combine(SourceTree.Root, "art/levels/played.json")))!;

    /// <summary>Picks a recorded game at random.</summary>
    /// <returns>Seconds until the win; null if the game was lost.</returns>
    public int? Play(IndentLvConfig level, string hand)
    {
        var games = _levels[level.id];
        var ends = (hand == "hasty" ? games.Hasty : games.Careful).OfType<int>().ToList();
        var end = ends[Rng.Game.Next(0, ends.Count)];
        return end >= 0 && end < level.duration ? end : null;
    }

    // Seconds until the win. Negative: lost with a full row.
    private sealed record Games([property: JsonPropertyName("careful")] int?[] Careful, [property: JsonPropertyName("hasty")] int?[] Hasty);
}
