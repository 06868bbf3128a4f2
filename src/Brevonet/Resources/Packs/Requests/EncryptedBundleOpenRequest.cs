namespace Brevonet;

/// <summary>Fetches an enciphered pack.</summary>
public sealed class EncryptedBundleOpenRequest : WebBundleOpenRequest
{
    private readonly string _key;

    /// <param name="key">Empty: that of configuration files.</param>
    public EncryptedBundleOpenRequest(string address, string key) : this(Path.GetFileName(address), address, key, null) { }

    internal EncryptedBundleOpenRequest(string packName, string address, string key, DownloadCheck? check) : base(packName, address, check) => _key = key;

    // Answers come on later frames, when the key is known.
    private protected override byte[] Decipher(byte[] file) => LocalFileCrypt.DecryptBytes(file, _key);
}
