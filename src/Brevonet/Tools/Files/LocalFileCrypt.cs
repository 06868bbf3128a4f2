using System.Text;
using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>Reads and writes encrypted files. Each type has its own key. Their content is never logged.</summary>
public static class LocalFileCrypt
{
    private const string ConfigurationPacks = "data/";

    private static CipherKeys Keys => AppSetting.CipherKeys;

    public static string DataFile(string dataKey, bool perUser) =>
        $"{(perUser ? GamePath.Instance.MineGameDataPath : GamePath.Instance.MineGameDataBasePath)}{dataKey}.txt";

    public static bool SaveDataFile(string dataKey, string text, bool perUser) => SaveGameData(DataFile(dataKey, perUser), text);

    /// <exception cref="IOException">The file exists, but can't be read.</exception>
    public static string ReadDataFile(string dataKey, bool perUser) => ReadNoted(DataFile(dataKey, perUser));

    public static void DeleteDataFile(string dataKey, bool perUser)
    {
        if (!Files.Delete(DataFile(dataKey, perUser)))
            CLog.Error($"删除本地文件发生异常{dataKey}");
    }

    public static bool SaveGameData(string path, string text)
    {
        CLog.GameModelLog($"Login:存储本地数据文件=savePath:[{Path.GetFileName(path)}]  str[{text.Length}]");
        if (Write(path, text, Keys.Data))
            return true;
        if (!FileManager.Instance.IsSavingStopped)
            CLog.Error($"存储本地文件发生异常：{Path.GetFileName(path)}");
        return false;
    }

    public static string ReadGameData(string path)
    {
        try
        {
            return ReadNoted(path);
        }
        catch (IOException error)
        {
            CLog.Error($"读取本地文件[{Path.GetFileName(path)}]发生异常{error.Message}");
            throw;
        }
    }

    public static bool SaveFileByEncrypt(string path, string text, bool utf8 = true) => Write(path, text, Keys.Framework);

    public static string ReadFileByEncrypt(string path) => Read(path, Keys.Framework);

    public static string DecryptString(byte[] data) => FileManager.Decode(XXTEAHelper.Decrypt(data, Keys.Framework));

    public static byte[] DecryptBytes(byte[] data, string key) => XXTEAHelper.Decrypt(data, string.IsNullOrEmpty(key) ? Keys.Configuration : key);

    public static void EncryptFile(string path) => Change(path, data => XXTEAHelper.Encrypt(data, Keys.Framework));

    public static void EncryptConfigFile(string path, string key) => Change(path, data => EncryptConfig(data, key));

    public static void EncryptFileWithHeader(string packName, string path, string key) => Change(path, data => EncryptPack(packName, data, key));

    public static byte[] EncryptPack(string packName, byte[] pack, string key)
    {
        if (!packName.StartsWith(ConfigurationPacks, StringComparison.Ordinal))
            // A header is enough to keep other programs from opening the pack.
            return AddHeader(pack, key);
        Log.Info($"单独混淆配置文件：{packName}");
        return EncryptConfig(pack, key);
    }

    public static byte[] AddHeader(byte[] pack, string key)
    {
        var digest = Encoding.ASCII.GetBytes(MD5Utils.MD5ByteFile(pack));
        var header = new byte[AppSetting.BundleOffset]; // readers skip it
        for (var i = 0; i < header.Length; i++)
            header[^(i + 1)] = digest[i % digest.Length];
        return [.. XXTEAHelper.Encrypt(header, key.Length > 0 ? key : Keys.Framework)[..AppSetting.BundleOffset], .. pack];
    }

    /// <summary>Moves all progress and settings aside and saves nothing more until the next start. Ask the player first; quit afterwards.</summary>
    public static void ClearLocalDataFolders()
    {
        FileManager.Instance.StopSaving();
        FileManager.Instance.SetFolderAside(GamePath.Instance.RootPath + AppSetting.MineGameName);
        FileManager.Instance.SetFolderAside(GamePath.Instance.RootPath + "UserData");
        CLog.DefaultLog("清空本地数据文件夹");
    }

    private static string ReadNoted(string path)
    {
        var text = Read(path, Keys.Data);
        CLog.GameModelLog($"Login:读取本地数据文件=savePath:[{Path.GetFileName(path)}]  str[{text.Length}]");
        return text;
    }

    private static byte[] EncryptConfig(byte[] data, string key) => XXTEAHelper.Encrypt(data, key.Length > 0 ? key : Keys.Configuration);

    private static void Change(string path, Func<byte[], byte[]> encrypt)
    {
        if (Files.ReadBytes(path) is { } data)
            FileManager.Instance.WriteBytes(path, encrypt(data));
        else
            Log.Error($"加密文件错误：{path}\n异常信息：it is missing");
    }

    // An empty text is not written, because an empty file counts as damaged.
    private static bool Write(string path, string text, string key) => text.Length == 0
        ? Files.Delete(path)
        : FileManager.Instance.WriteBytes(path, XXTEAHelper.Encrypt(Encoding.UTF8.GetBytes(text), key));

    private static string Read(string path, string key)
    {
        var text = Files.Read(path, data => FileManager.Decode(XXTEAHelper.Decrypt(data, key)) is { Length: > 0 } content ? content : null);
        // An unreadable file may be intact. As an empty text it would soon be overwritten.
        return text ?? (Files.Exists(path) ? throw new IOException($"'{Path.GetFileName(path)}' can't be read.") : "");
    }
}
