/*
 * Downloads a pack as its base class does and deciphers the complete file with a key, after the
 * base has run its check on the bytes as they arrived.
 */
namespace Brevonet;

public sealed class EncryptedBundleOpenRequest : WebBundleOpenRequest
{
    private readonly string _key;

    public EncryptedBundleOpenRequest(string address, string key) : this(Path.GetFileName(address), address, key, null) { }

    internal EncryptedBundleOpenRequest(string packName, string address, string key, DownloadCheck? check) : base(packName, address, check) => _key = key;

    // Responses arrive on later frames, when the key is set.
    private protected override byte[] Decipher(byte[] file) => LocalFileCrypt.DecryptBytes(file, _key);
}
