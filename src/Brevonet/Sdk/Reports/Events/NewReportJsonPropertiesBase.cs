using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text;
using Brevonet;
using Diorama;

namespace VyrSDK.NewReport.JsonProperties;

/// <summary>Each event lists the properties that it can have. Games may add their own to their events: strings, integers or bools.</summary>
public abstract partial class NewReportJsonPropertiesBase(string properties = "") : NewReportJsonProperties
{
    private const string Game = nameof(game_name);

    private static readonly string[] WritingOrder =
    [
        .. typeof(NewReportJsonPropertiesBase).GetProperties().OrderBy(property => property.HasMetadataToken() ? property.MetadataToken : 0).Select(property => property.Name),
    ];

    private static readonly ConcurrentDictionary<Type, PropertyInfo[]> Declared = [];

    private readonly HashSet<string> _own = Known(properties);
    private readonly Dictionary<string, object> _values = [];

    public void ClearProperties()
    {
        var game = game_name;
        _values.Clear();
        game_name = game;
        foreach (var property in DeclaredBy(GetType()))
            property.SetValue(this, null);
    }

    public string GetEventKey() => GetType().Name;

    public string ToJson()
    {
        try
        {
            return Write();
        }
        catch (TargetInvocationException error)
        {
            // A property defined by a game has thrown. The event is lost, but the game continues.
            Log.Error($"上报数据类转换异常：{error.InnerException?.Message}");
            return "";
        }
    }

    private string Write()
    {
        var text = new StringBuilder();
        foreach (var property in DeclaredBy(GetType()))
            Write(text, property.Name, property.GetValue(this));
        foreach (var name in WritingOrder)
            Write(text, name, _values.GetValueOrDefault(name));
        return text.Length == 0 ? "" : text.Append('}').ToString();
    }

    private static void Write(StringBuilder text, string name, object? value)
    {
        if (value is null or "")
            return;
        text.Append(text.Length == 0 ? '{' : ',').Append('"').Append(name).Append("\":");
        if (value is string words)
            JsonTools.WriteString(text, words);
        else
            text.Append(value is bool truth ? truth ? "true" : "false" : value);
    }

    private static PropertyInfo[] DeclaredBy(Type type) =>
        Declared.GetOrAdd(type, static type => type.GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly));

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
