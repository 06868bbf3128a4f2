using System.Text.Json;

namespace Brevonet;

/// <summary>What every answer of a server has.</summary>
public class IResponseData
{
    /// <summary>Of an answer that can't be read or lacks its code or its data. No server sends it.</summary>
    public const int NoCode = int.MinValue;

    public string? msg;

    /// <summary>0: success.</summary>
    public int code = NoCode;

    protected virtual bool HasData => true;

    /// <summary>Reads an answer strictly: half of one is a failure, and long numbers keep all their digits.</summary>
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

/// <summary>An answer with data. A good one always has them.</summary>
public abstract class IResponseData<TData> : IResponseData where TData : class
{
    public TData? data;

    protected override bool HasData => data is not null;
}
