using System.Text;
using Diorama;
using Diorama.Storage;

namespace Brevonet;

/// <summary>Reads and writes encrypted files. Each type has its own key. Their content is never logged.</summary>
public static class LocalFileCrypt
{
    private const string ConfigurationPacks = "data/";

    private static CipherKeys Keys => AppSetting.CipherKeys;

    /// <summary>The path of a data model's file.</summary>
    /// <param name="perUser">Uses the logged-in user's folder.</param>
    public static string DataFile(string dataKey, bool perUser) =>
        $"{(perUser ? GamePath.Instance.MineGameDataPath : GamePath.Instance.MineGameDataBasePath)}{dataKey}.txt";

    public static bool SaveDataFile(string dataKey, string text, bool perUser) => SaveGameData(DataFile(dataKey, perUser), text);

    /// <summary>Empty if there is no file. A damaged file is moved aside and its backup is used.</summary>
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

    /// <inheritdoc cref="Read"/>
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

    public static bool SaveFileByEncrypt(string path, string text) => Write(path, text, Keys.Framework);

    public static string ReadFileByEncrypt(string path) => Read(path, Keys.Framework);

    public static string DecryptString(byte[] data) => FileManager.Decode(XXTEAHelper.Decrypt(data, Keys.Framework));

    /// <summary>Uses the configuration key if the key is empty.</summary>
    public static byte[] DecryptBytes(byte[] data, string key) => XXTEAHelper.Decrypt(data, string.IsNullOrEmpty(key) ? Keys.Configuration : key);

    /// <summary>Encrypts a plain file in place.</summary>
    public static void EncryptFile(string path) => Change(path, data => XXTEAHelper.Encrypt(data, Keys.Framework));

    /// <inheritdoc cref="EncryptFile"/>
    /// <param name="key">Empty: the configuration key.</param>
    public static void EncryptConfigFile(string path, string key) => Change(path, data => EncryptConfig(data, key));

    /// <summary>Encrypts an asset pack in place, like <see cref="EncryptPack"/>.</summary>
    public static void EncryptFileWithHeader(string packName, string path, string key) => Change(path, data => EncryptPack(packName, data, key));

    /// <summary>For builds. Encrypts packs of tables completely; other packs only get a header, which prevents other programs from opening them.</summary>
    public static byte[] EncryptPack(string packName, byte[] pack, string key)
    {
        if (!packName.StartsWith(ConfigurationPacks, StringComparison.Ordinal))
            return AddHeader(pack, key);
        Log.Info($"单独混淆配置文件：{packName}");
        return EncryptConfig(pack, key);
    }

    /// <summary>Adds <see cref="AppSetting.BundleOffset"/> bytes before the pack: its MD5, repeated, reversed and encrypted. Readers skip them.</summary>
    public static byte[] AddHeader(byte[] pack, string key)
    {
        var digest = Encoding.ASCII.GetBytes(MD5Utils.MD5ByteFile(pack));
        var header = new byte[AppSetting.BundleOffset];
        for (var i = 0; i < header.Length; i++)
            header[^(i + 1)] = digest[i % digest.Length];
        return [.. XXTEAHelper.Encrypt(header, key.Length > 0 ? key : Keys.Framework)[..AppSetting.BundleOffset], .. pack];
    }

    /// <summary>
    /// Resets the game: moves the progress of all users and all settings aside, and saves nothing more until the next start.
    /// Call it only after the player has confirmed, and quit afterwards.
    /// </summary>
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

    /// <exception cref="IOException">The file exists but can't be read. It may be intact and must not be overwritten.</exception>
    private static string Read(string path, string key)
    {
        var text = Files.Read(path, data => data.Length == 0 ? null : FileManager.Decode(XXTEAHelper.Decrypt(data, key)));
        return text ?? (Files.Exists(path) ? throw new IOException($"'{path}' can't be read.") : "");
    }
}
