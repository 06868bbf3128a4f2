using Brevonet;
using Diorama.Storage;

namespace VyrSDK;

/// <summary>
/// A small record with a JSON file of its own. It is read when it is first needed. A damaged file is set aside and its backup read;
/// one that can't be read now is never written over.
/// </summary>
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

    private static T? Parse(byte[] data)
    {
        T? record = null;
        try
        {
            return record = JsonTools.ReadFile<T>(data);
        }
        finally
        {
            if (record is null)
                CLog.SDKLog($"{typeof(T).Name}数据异常：{data.Length}");
        }
    }

    private T Read()
    {
        RecordType.Check(typeof(T));
        if (Files.Read(path, Parse) is { } record)
            return record;
        _isLocked = Files.Exists(path);
        return new T();
    }
}
