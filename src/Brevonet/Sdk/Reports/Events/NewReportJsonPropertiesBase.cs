using System.Runtime.CompilerServices;
using System.Text;
using Brevonet;
using Diorama;

namespace VyrSDK.NewReport.JsonProperties;

/// <summary>An event names the properties that it may have; the others are refused.</summary>
public abstract partial class NewReportJsonPropertiesBase(string properties = "") : NewReportJsonProperties
{
    private const string Game = nameof(game_name);

    private static readonly string[] WritingOrder =
    [
        .. typeof(NewReportJsonPropertiesBase).GetProperties().OrderBy(property => property.MetadataToken).Select(property => property.Name),
    ];

    private readonly HashSet<string> _own = Known(properties);
    private readonly Dictionary<string, object> _values = [];

    public void ClearProperties()
    {
        var game = game_name;
        _values.Clear();
        game_name = game;
    }

    public string GetEventKey() => GetType().Name;

    public string ToJson()
    {
        var text = new StringBuilder();
        foreach (var name in WritingOrder)
        {
            if (!_values.TryGetValue(name, out var value))
                continue;
            text.Append(text.Length == 0 ? '{' : ',').Append('"').Append(name).Append("\":");
            if (value is string words)
                JsonTools.WriteString(text, words);
            else
                text.Append(value);
        }
        return text.Length == 0 ? "" : text.Append('}').ToString();
    }

    private static HashSet<string> Known(string properties)
    {
        HashSet<string> names = [Game, .. properties.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)];
        return names.IsSubsetOf(WritingOrder) ? names : throw new ArgumentException($"Unknown: {string.Join(' ', names.Except(WritingOrder))}.");
    }

    private object? Get([CallerMemberName] string name = "") => _values.GetValueOrDefault(name);

    private void Set(object? value, [CallerMemberName] string name = "")
    {
        if (!_own.Contains(name))
            Log.Error($"The event '{GetEventKey()}' has no '{name}'.");
        else if (value is null or "")
            _values.Remove(name);
        else
            _values[name] = value;
    }
}
