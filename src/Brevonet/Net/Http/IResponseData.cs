using System.Text.Json;

namespace Brevonet;

/// <summary>The part that all server answers share.</summary>
public class IResponseData
{
    /// <summary>Used for answers that can't be read or lack their code or data. Servers never send it.</summary>
    public const int NoCode = int.MinValue;

    public string? msg;

    /// <summary>0: success.</summary>
    public int code = NoCode;

    protected virtual bool HasData => true;

    /// <summary>Reads an answer strictly: an incomplete one counts as failed, and long numbers keep all digits.</summary>
    public static T Read<T>(string text) where T : IResponseData, new()
    {
        try
        {
            var reply = (T?)RowReader.Read<T>(text.AsMemory()) ?? new T();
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

/// <summary>An answer with data, which is never null on success.</summary>
public abstract class IResponseData<TData> : IResponseData where TData : class
{
    public TData? data;

    protected override bool HasData => data is not null;
}
