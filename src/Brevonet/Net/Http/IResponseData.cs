using System.Text.Json;

namespace Brevonet;

/// <summary>The part that all server answers share.</summary>
public class IResponseData
{
    public const int NoCode = int.MinValue; // the answer can't be read, or lacks its data; servers never send it

    public string? msg;
    public int code = NoCode; // 0: success

    protected virtual bool HasData => true;

    public static T Read<T>(string text) where T : IResponseData, new()
    {
        text = JsonTools.ReplaceHalfEmoji(text);
        try
        {
            var reply = (T?)RowReader.Read<T>(text.AsMemory()) ?? new T();
            // Servers may leave out the 0 of a success, but not its data: an error page has neither.
            if (reply.code == NoCode && RowReader.Read<Dictionary<string, string>>(text.AsMemory()) is { } parts && parts.ContainsKey("data"))
                reply.code = 0;
            if (reply.code == 0 && !reply.HasData)
                reply.code = NoCode;
            return reply;
        }
        catch (JsonException)
        {
            return new T();
        }
    }
}

public abstract class IResponseData<TData> : IResponseData where TData : class
{
    public TData? data; // never null on success

    protected override bool HasData => data is not null;
}
