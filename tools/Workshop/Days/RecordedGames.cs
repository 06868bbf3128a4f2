using System.Text.Json;
using System.Text.Json.Serialization;
using Diorama;
using Ternalis;

namespace Workshop.Days;

/// <summary>The games of the workbench's hands, of which levels were proven: art/levels/played.json.</summary>
internal sealed class RecordedGames
{
    private readonly Dictionary<int, Games> _levels = JsonSerializer.Deserialize<Dictionary<int, Games>>(File.ReadAllText(Path.Combine(SourceTree.Root, "art/levels/played.json")))!;

    /// <summary>Draws one of them.</summary>
    /// <returns>Seconds after which it was won; null when it was lost.</returns>
    public int? Play(IndentLvConfig level, string hand)
    {
        var games = _levels[level.id];
        var ends = (hand == "hasty" ? games.Hasty : games.Careful).OfType<int>().ToList();
        var end = ends[Rng.Game.Next(0, ends.Count)];
        return end >= 0 && end < level.duration ? end : null;
    }

    /// <summary>Below zero the row was full.</summary>
    private sealed record Games([property: JsonPropertyName("careful")] int?[] Careful, [property: JsonPropertyName("hasty")] int?[] Hasty);
}
