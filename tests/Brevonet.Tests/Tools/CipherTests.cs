/*
 * Tests XXTEAHelper on raw blocks and on byte arrays with a text key, and the way LocalFileCrypt
 * treats packs. The checks go both ways, from plain to enciphered and back, and damaged data must
 * raise an exception instead of giving wrong bytes.
 */
using System.Text;

namespace Brevonet.Tests.Tools;

public sealed class CipherTests
{
    [Theory]
    [InlineData("00000000000000000000000000000000", "0000000000000000", "ab043705808c5d57")]
    [InlineData("0102040810204080fffefcf8f0e0c080", "0000000000000000", "d1e78be2c746728a")]
    [InlineData("9e3779b99b9773e9b979379e6b695156", "ffffffffffffffff", "67ed0ea8e8973fc5")]
    public void Blocks_are_those_of_the_published_cipher(string key, string plain, string enciphered)
    {
        // False leaves the length out of the words, as the expected blocks contain nothing but the
        // data.
        var keyWords = XXTEAHelper.BytesToWords(Convert.FromHexString(key), false);
        var words = XXTEAHelper.Encrypt(XXTEAHelper.BytesToWords(Convert.FromHexString(plain), false), keyWords);
        Assert.Equal(enciphered, Convert.ToHexStringLower(XXTEAHelper.WordsToBytes(words, false)));

        Assert.Equal(plain, Convert.ToHexStringLower(XXTEAHelper.WordsToBytes(XXTEAHelper.Decrypt(words, keyWords), false)));
    }

    /// <summary>
    /// Text is filled up to whole words of 4 bytes, plus one word for the length: 5 bytes become 8
    /// + 4 = 12. Empty input stays empty.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 8)]
    [InlineData(5, 12)]
    [InlineData(8, 12)]
    public void Texts_come_back_with_their_length(int length, int enciphered)
    {
        var plain = Encoding.ASCII.GetBytes("12345678"[..length]);
        var data = XXTEAHelper.Encrypt(plain, "fenKap");

        Assert.Equal(enciphered, data.Length);
        Assert.Equal(plain, XXTEAHelper.Decrypt(data, "fenKap"));
    }

    [Fact]
    public void Packs_of_tables_are_enciphered_whole_and_others_get_a_header()
    {
        var pack = Encoding.ASCII.GetBytes("a pack with all kinds of things");

        var tables = LocalFileCrypt.EncryptPack("data/config", pack, "");
        Assert.Equal(pack, LocalFileCrypt.DecryptBytes(tables, ""));

        var models = LocalFileCrypt.EncryptPack("model/toys", pack, "");
        // Outside the tables the content stays readable after a header of BundleOffset bytes; the
        // start of that header depends on the key.
        Assert.Equal(pack, models[AppSetting.BundleOffset..]);
        Assert.NotEqual(models[..16], LocalFileCrypt.EncryptPack("model/toys", pack, "own key")[..16]);
    }

    [Fact]
    public void A_wrong_key_and_every_damaged_byte_are_noticed()
    {
        var data = XXTEAHelper.Encrypt(Encoding.UTF8.GetBytes("{\"level\":7,\"coins\":120}"), "fenKap");

        Assert.Throws<InvalidDataException>(() => XXTEAHelper.Decrypt(data, "wrong"));
        for (var i = 0; i < data.Length; i++)
        {
            // Works on a copy, so that each round has exactly one changed bit.
            byte[] damaged = [.. data];
            damaged[i] ^= 1;
            Assert.Throws<InvalidDataException>(() => XXTEAHelper.Decrypt(damaged, "fenKap"));
        }
    }
}
