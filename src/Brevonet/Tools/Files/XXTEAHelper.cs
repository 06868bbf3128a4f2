using System.Runtime.InteropServices;
using System.Text;

namespace Brevonet;

/// <summary>The XXTEA block cipher, for data that is followed by its length.</summary>
public static class XXTEAHelper
{
    private const uint Delta = 0x9E3779B9;
    private const int KeyWords = 4;

    public static byte[] Encrypt(byte[] data, string key) => Encrypt(data, Encoding.Unicode.GetBytes(key));

    public static byte[] Encrypt(byte[] data, byte[] key) =>
        data.Length == 0 ? data : WordsToBytes(Encrypt(BytesToWords(data, true), Key(key)), false);

    /// <exception cref="InvalidDataException">The data is damaged or was encrypted with another key.</exception>
    public static byte[] Decrypt(byte[] data, string key) => Decrypt(data, Encoding.Unicode.GetBytes(key));

    public static byte[] Decrypt(byte[] data, byte[] key) =>
        data.Length == 0 ? data : WordsToBytes(Decrypt(BytesToWords(data, false), Key(key)), true);

    public static uint[] Encrypt(uint[] words, uint[] key)
    {
        if (words.Length < 2)
            return words;

        var last = words.Length - 1;
        var left = words[last];
        uint sum = 0;
        for (var cycles = Cycles(words); cycles > 0; cycles--)
        {
            sum += Delta;
            for (var i = 0; i <= last; i++)
                left = words[i] += Mix(left, words[i == last ? 0 : i + 1], sum, key, i);
        }
        return words; // the same array, changed
    }

    public static uint[] Decrypt(uint[] words, uint[] key)
    {
        if (words.Length < 2)
            return words;

        var last = words.Length - 1;
        var right = words[0];
        for (var sum = unchecked((uint)Cycles(words) * Delta); sum != 0; sum -= Delta)
            for (var i = last; i >= 0; i--)
                right = words[i] -= Mix(words[i == 0 ? last : i - 1], right, sum, key, i);
        return words; // the same array, changed
    }

    public static uint[] BytesToWords(byte[] data, bool withLength)
    {
        var count = (data.Length + 3) / 4;
        var words = new uint[withLength ? count + 1 : count];
        data.CopyTo(MemoryMarshal.AsBytes(words.AsSpan()));
        if (withLength)
            words[count] = (uint)data.Length;
        return words;
    }

    public static byte[] WordsToBytes(uint[] words, bool withLength)
    {
        var bytes = MemoryMarshal.AsBytes(words.AsSpan());
        if (!withLength)
            return bytes.ToArray();

        var most = bytes.Length - 4;
        if (words[^1] > most || words[^1] < most - 3)
            throw new InvalidDataException("The data are damaged, or enciphered with another key.");
        return bytes[..(int)words[^1]].ToArray();
    }

    private static uint Mix(uint left, uint right, uint sum, uint[] key, int place) =>
        (((left >> 5) ^ (right << 2)) + ((right >> 3) ^ (left << 4))) ^ ((sum ^ right) + (key[(place & 3) ^ (int)((sum >> 2) & 3)] ^ left));

    private static int Cycles(uint[] words) => 6 + 52 / words.Length;

    private static uint[] Key(byte[] key)
    {
        var words = BytesToWords(key, false);
        Array.Resize(ref words, Math.Max(words.Length, KeyWords));
        return words;
    }
}
