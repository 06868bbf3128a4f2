namespace Brevonet;

public sealed partial class FileManager
{
    public bool SaveFileByEncrypt(string path, string text, bool utf8 = true) => LocalFileCrypt.SaveFileByEncrypt(path, text);

    public string ReadFilByEncrypt(string path) => LocalFileCrypt.ReadFileByEncrypt(path);

    public string DecryptString(byte[] data) => LocalFileCrypt.DecryptString(data);

    public void EncryptFile(string path) => LocalFileCrypt.EncryptFile(path);

    public void EncryptAssetBundle(string packName, string path, string key) => LocalFileCrypt.EncryptFileWithHeader(packName, path, key);

    public bool SaveGameData(string path, string text) => LocalFileCrypt.SaveGameData(path, text);

    public string ReadGameData(string path) => LocalFileCrypt.ReadGameData(path);
}
