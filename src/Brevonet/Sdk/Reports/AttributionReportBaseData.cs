using System.Reflection;
using Brevonet;

namespace VyrSDK;

/// <summary>An event about the source of new players. Games derive their own events with public fields or properties; the type's name is the event's name.</summary>
public abstract class AttributionReportBaseData
{
    public bool att { get; set; } = true;

    public string GetEventKey() => GetType().Name;

    internal string ToJson() // Json itself only writes fields
    {
        var members = JsonTools.FieldsOf(GetType()).ToDictionary(field => field.Name, field => field.GetValue(this));
        foreach (var property in GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance))
            members[property.Name] = property.GetValue(this);
        return Json.Instance.ToJson(members);
    }
}
