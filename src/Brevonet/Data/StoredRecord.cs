using Diorama.Storage;

namespace Brevonet;

/// <summary>A small record in its own JSON file. A damaged file is replaced by its backup, an unreadable one never overwritten.</summary>
public sealed class StoredRecord<T>(string path) where T : class, new()
{
    private T? _value;
    private bool _isLocked;

    public T Value => _value ??= Read();

    public void Save()
    {
        var text = Json.Instance.ToJson(Value);
        if (!_isLocked)
            FileManager.Instance.SaveFile(path, text);
    }

    internal static T? Read(string path, Func<byte[], string> decode)
    {
        T? partly = null;
        var whole = Files.Read(path, data =>
        {
            T? record = null;
            var misfits = new List<string>();
            try
            {
                record = Json.Instance.ToRecord<T>(decode(data), misfits);
            }
            finally
            {
                if (record is null || misfits.Count > 0)
                    CLog.SDKLog($"{typeof(T).Name}数据异常：{data.Length} {string.Join(", ", misfits)}");
            }
            partly ??= record;
            return misfits.Count == 0 ? record : null;
        });
        // Neither the file nor its backup matches the type, so they come from another version of the game. Both have been moved aside.
        return whole ?? partly;
    }

    private T Read()
    {
        RecordType.Check(typeof(T));
        if (Read(path, FileManager.Decode) is { } record)
            return record;
        _isLocked = Files.Exists(path);
        return new T();
    }
}
