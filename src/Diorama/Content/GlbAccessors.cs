/*
 * Turns accessors of the glTF JSON into plain arrays. Read gives floats in rows of the width the
 * caller wants, ReadIndices gives whole numbers for triangle corners. Both let DataOf find the
 * first row and the stride, then step through the bytes themselves. Unknown types and kinds throw
 * InvalidDataException.
 */
using System.Buffers.Binary;
using System.Text.Json;

namespace Diorama.Content;

/// <summary>Reads the numeric arrays in the binary half of a GLB file.</summary>
internal sealed class GlbAccessors(JsonElement root, ReadOnlyMemory<byte> binary)
{
    /// <summary>
    /// The result holds count rows of width numbers, one after another. If the file stores more
    /// columns than asked for, the rest are skipped, since the stride follows the stored width.
    /// </summary>
    public float[] Read(int index, int width)
    {
        var accessor = root.GetProperty("accessors")[index];
        var stored = WidthOf(accessor);
        var count = accessor.GetProperty("count").GetInt32();
        var kind = accessor.GetProperty("componentType").GetInt32();
        // The span runs from the first row to the end of the binary data, not to the end of the
        // accessor; reading past it throws.
        var data = DataOf(accessor, stored * SizeOf(kind), out var stride);
        var result = new float[count * width];
        for (var row = 0; row < count; row++)
        {
            // Missing columns, as in colours without alpha, are filled with 1.
            for (var column = 0; column < width; column++)
                result[row * width + column] = column < stored ? Number(data[(row * stride + column * SizeOf(kind))..], kind) : 1;
        }

        return result;
    }

    public int[] ReadIndices(int index)
    {
        var accessor = root.GetProperty("accessors")[index];
        var kind = accessor.GetProperty("componentType").GetInt32();
        var data = DataOf(accessor, SizeOf(kind), out var stride);
        var result = new int[accessor.GetProperty("count").GetInt32()];
        for (var i = 0; i < result.Length; i++)
        {
            var at = data[(i * stride)..];
            // SizeOf has already thrown on unknown kinds, so the last case reads four bytes.
            result[i] = kind switch
            {
                5121 => at[0],
                5123 => BinaryPrimitives.ReadUInt16LittleEndian(at),
                _ => (int)BinaryPrimitives.ReadUInt32LittleEndian(at),
            };
        }

        return result;
    }

    private ReadOnlySpan<byte> DataOf(JsonElement accessor, int rowSize, out int stride)
    {
        var view = root.GetProperty("bufferViews")[accessor.GetProperty("bufferView").GetInt32()];
        // The view's offset counts from the start of the binary data, the accessor's from the
        // start of its view.
        var start = Optional(view, "byteOffset") + Optional(accessor, "byteOffset");
        // A missing stride means that rows lie close together: positions of three floats then
        // follow every 12 bytes. Interleaved with normals, they would have a stride of 24.
        stride = Optional(view, "byteStride");
        if (stride == 0)
            stride = rowSize;
        return binary.Span[start..];
    }

    private static int Optional(JsonElement owner, string name) => owner.TryGetProperty(name, out var value) ? value.GetInt32() : 0;

    private static int WidthOf(JsonElement accessor) => accessor.GetProperty("type").GetString() switch
    {
        "SCALAR" => 1,
        "VEC2" => 2,
        "VEC3" => 3,
        "VEC4" => 4,
        var other => throw new InvalidDataException($"It stores numbers as {other}."),
    };

    // OpenGL's numbers for byte, unsigned byte, short, unsigned short, unsigned int (5125) and float.
    private static int SizeOf(int kind) => kind switch
    {
        5120 or 5121 => 1,
        5122 or 5123 => 2,
        5125 or 5126 => 4,
        _ => throw new InvalidDataException($"It stores numbers of kind {kind}."),
    };

    /// <summary>
    /// Small whole numbers are scaled to 0 to 1, or about -1 to 1 if signed, so an unsigned byte of
    /// 51 gives 0.2. Unsigned ints and floats keep their value.
    /// </summary>
    private static float Number(ReadOnlySpan<byte> at, int kind) => kind switch
    {
        5120 => (sbyte)at[0] / 127f,
        5121 => at[0] / 255f,
        5122 => BinaryPrimitives.ReadInt16LittleEndian(at) / 32767f,
        5123 => BinaryPrimitives.ReadUInt16LittleEndian(at) / 65535f,
        5125 => BinaryPrimitives.ReadUInt32LittleEndian(at),
        _ => BinaryPrimitives.ReadSingleLittleEndian(at),
    };
}
