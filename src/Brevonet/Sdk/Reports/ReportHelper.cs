using System.Text;
using Brevonet;

namespace VyrSDK;

public static class ReportHelper
{
    public static string ToNewReportJsonProperties<T>(T? obj)
    {
        if (obj is null)
            return "";
        var text = new StringBuilder("{");
        foreach (var property in obj.GetType().GetProperties())
        {
            if ($"{property.GetValue(obj)}" is not { Length: > 0 } value)
                continue;
            text.Append(text.Length == 1 ? "" : ",").Append('"').Append(property.Name).Append("\":");
            JsonTools.WriteString(text, value);
        }
        return text.Append('}').ToString();
    }
}
