/*
 * Reads numbers at byte offsets in a slice of a font file without copying it. Tables splits the
 * file by its directory, and From and At narrow a table to a part whose offsets begin at 0 again.
 * Reading past the end throws.
 */
using System.Buffers.Binary;

namespace Diorama.Ui;

/// <summary>A table of a font file, or a part of it. Numbers are big-endian.</summary>
internal readonly struct FontData(ReadOnlyMemory<byte> bytes)
{
    public byte Byte(int at) => bytes.Span[at];
    public int Short(int at) => BinaryPrimitives.ReadInt16BigEndian(bytes.Span[at..]);
    public int Word(int at) => BinaryPrimitives.ReadUInt16BigEndian(bytes.Span[at..]);
    /// <summary>
    /// Throws above int.MaxValue, so an offset never turns negative.
    /// </summary>
    public int Long(int at) => checked((int)BinaryPrimitives.ReadUInt32BigEndian(bytes.Span[at..]));

    public float Share(int at) => Short(at) / 16384f; // -2 to 2

    public FontData From(int at) => new(bytes[at..]);

    public FontData At(int distance) => From(Word(distance)); // follows a two-byte offset

    public static Dictionary<string, FontData> Tables(ReadOnlyMemory<byte> file)
    {
        var whole = new FontData(file);
        var tables = new Dictionary<string, FontData>();
        for (var i = 0; i < whole.Word(4); i++)
        {
            // A header of 12 bytes, then 16 per table: name, checksum, start and length.
            var entry = 12 + 16 * i;
            var name = string.Concat(Enumerable.Range(entry, 4).Select(at => (char)whole.Byte(at)));
            tables[name] = new FontData(file.Slice(whole.Long(entry + 8), whole.Long(entry + 12)));
        }
        return tables;
    }
}
