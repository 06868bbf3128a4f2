using System.Text;
using Diorama.Storage;

namespace Brevonet;

/// <summary>Enciphered files: each kind has its key. Their content is never logged.</summary>
public static class LocalFileCrypt
{
    private static CipherKeys Keys => AppSetting.CipherKeys;

    /// <summary>The file of a data model.</summary>
    /// <param name="perUser">In the folder of the logged-in user.</param>
    public static string DataFile(string dataKey, bool perUser) =>
        $"{(perUser ? GamePath.Instance.MineGameDataPath : GamePath.Instance.MineGameDataBasePath)}{dataKey}.txt";

    public static bool SaveDataFile(string dataKey, string text, bool perUser) => SaveGameData(DataFile(dataKey, perUser), text);

    /// <summary>Empty when there is none. A damaged file is set aside, and its backup read instead.</summary>
    public static string ReadDataFile(string dataKey, bool perUser) => ReadGameData(DataFile(dataKey, perUser));

    public static void DeleteDataFile(string dataKey, bool perUser) => Files.Delete(DataFile(dataKey, perUser));

    public static bool SaveGameData(string path, string text)
    {
        CLog.GameModelLog($"Login:存储本地数据文件=savePath:[{Path.GetFileName(path)}]  str[{text.Length}]");
        return Write(path, text, Keys.Data);
    }

    public static string ReadGameData(string path)
    {
        var text = Read(path, Keys.Data);
        CLog.GameModelLog($"Login:读取本地数据文件=savePath:[{Path.GetFileName(path)}]  str[{text.Length}]");
        return text;
    }

    public static bool SaveFileByEncrypt(string path, string text) => Write(path, text, Keys.Framework);

    public static string ReadFileByEncrypt(string path) => Read(path, Keys.Framework);

    public static string DecryptString(byte[] data) => FileManager.Decode(XXTEAHelper.Decrypt(data, Keys.Framework));

    /// <summary>With the configuration key when none is given.</summary>
    public static byte[] DecryptBytes(byte[] data, string key) => XXTEAHelper.Decrypt(data, string.IsNullOrEmpty(key) ? Keys.Configuration : key);

    /// <summary>Enciphers a plain file in place.</summary>
    public static void EncryptFile(string path)
    {
        if (Files.ReadBytes(path) is { } data)
            FileManager.Instance.WriteBytes(path, XXTEAHelper.Encrypt(data, Keys.Framework));
    }

    /// <summary>
    /// Begins anew: the progress of every user and all settings are moved aside, and nothing is saved any more until the next start.
    /// Only for a player who has asked for it and confirmed; quit afterwards.
    /// </summary>
    public static void ClearLocalDataFolders()
    {
        FileManager.Instance.StopSaving();
        FileManager.Instance.SetFolderAside(GamePath.Instance.RootPath + AppSetting.MineGameName);
        FileManager.Instance.SetFolderAside(GamePath.Instance.RootPath + "UserData");
        CLog.DefaultLog("清空本地数据文件夹");
    }

    /// <summary>No text, no file: an empty one is a damaged one.</summary>
    private static bool Write(string path, string text, string key) => text.Length == 0
        ? Files.Delete(path)
        : FileManager.Instance.WriteBytes(path, XXTEAHelper.Encrypt(Encoding.UTF8.GetBytes(text), key));

    /// <exception cref="IOException">The file is there and can't be read. It may be sound, so nobody should write over it.</exception>
    private static string Read(string path, string key)
    {
        var text = Files.Read(path, data => data.Length == 0 ? null : FileManager.Decode(XXTEAHelper.Decrypt(data, key)));
        return text ?? (Files.Exists(path) ? throw new IOException($"'{path}' can't be read.") : "");
    }
}
