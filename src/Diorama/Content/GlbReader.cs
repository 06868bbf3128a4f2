/*
 * Flattens the scene of a GLB file into one list of vertices and one of triangles. Read splits the
 * file into JSON and binary data, then ReadScene walks the node tree and ReadPart appends each
 * triangle part, with its node's transform and material already applied. ReadSmall must run after
 * that, because it checks its indices against the finished vertices. Failures other than lack of
 * memory leave Read as InvalidDataException.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Text.Json;
using Diorama.Drawing;

namespace Diorama.Content;

/// <summary>Reads a binary glTF file into one mesh. Material colours go into the vertices, so that a toy of five materials is drawn in one call.</summary>
internal sealed class GlbReader
{
    private const uint Magic = 0x46546C67, JsonChunk = 0x4E4F534A; // "glTF" and "JSON"

    private readonly JsonElement _root;
    private readonly GlbAccessors _accessors;
    private readonly List<ModelVertex> _vertices = [];
    /// <summary>
    /// Three indices into _vertices per triangle, already shifted to the merged list.
    /// </summary>
    private readonly List<int> _triangles = [];

    private GlbReader(JsonElement root, ReadOnlyMemory<byte> binary)
    {
        _root = root;
        _accessors = new GlbAccessors(root, binary);
    }

    public static Model Read(byte[] file, string name)
    {
        try
        {
            var (json, binary) = Split(file);
            // The elements in the reader are valid only until the document is disposed, so the
            // model gets copies in arrays.
            using var document = JsonDocument.Parse(json);
            var reader = new GlbReader(document.RootElement, binary);
            reader.ReadScene();
            return new Model(name, [.. reader._vertices], [.. reader._triangles], reader.ReadSmall());
        }
        catch (Exception error) when (error is not OutOfMemoryException)
        {
            // Missing properties, wrong indices and data that is cut short throw different
            // exceptions; callers need to catch only this one.
            throw new InvalidDataException($"'{name}' is not a sound GLB file: {error.Message}", error);
        }
    }

    // An optional second mesh with the same vertices, which no scene uses: the model with less detail.
    private int[]? ReadSmall()
    {
        foreach (var mesh in _root.GetProperty("meshes").EnumerateArray())
        {
            if (!mesh.TryGetProperty("name", out var name) || !name.ValueEquals("small"))
                continue;
            // Only the first part is read. Its indices are used unshifted, so they must count
            // through the merged vertices in the order in which ReadScene added them.
            var triangles = _accessors.ReadIndices(mesh.GetProperty("primitives")[0].GetProperty("indices").GetInt32());
            if (triangles.Any(index => index >= _vertices.Count))
                throw new InvalidDataException("A triangle names a corner that isn't there.");
            Handedness.TurnTriangles(triangles);
            return triangles;
        }
        return null;
    }

    private static (ReadOnlyMemory<byte> Json, ReadOnlyMemory<byte> Binary) Split(byte[] file)
    {
        // The length is tested first, since Number would throw on a shorter file. The header takes
        // 12 bytes; the JSON chunk's length and kind follow at 12 and 16, its data at 20.
        if (file.Length < 20 || Number(0) != Magic || Number(4) != 2 || Number(16) != JsonChunk)
            throw new InvalidDataException("A GLB file of version 2 begins otherwise.");

        var jsonLength = (int)Number(12);
        var json = file.AsMemory(20, jsonLength);
        // The binary chunk has 8 bytes of length and kind before its data. With 100 bytes of JSON,
        // its length is at 120 and its data at 128; a file that ends at 120 simply has no binary
        // half.
        var binaryStart = 20 + jsonLength + 8;
        return (json, binaryStart > file.Length ? default : file.AsMemory(binaryStart, (int)Number(binaryStart - 8)));

        uint Number(int at) => BinaryPrimitives.ReadUInt32LittleEndian(file.AsSpan(at));
    }

    private void ReadScene()
    {
        // Without a chosen scene, the first one is read.
        var scene = _root.TryGetProperty("scene", out var chosen) ? chosen.GetInt32() : 0;
        foreach (var node in _root.GetProperty("scenes")[scene].GetProperty("nodes").EnumerateArray())
            ReadNode(node.GetInt32(), Matrix4x4.Identity, 0);
        if (_triangles.Count == 0)
            throw new InvalidDataException("It holds no triangles.");
    }

    private void ReadNode(int index, Matrix4x4 parent, int depth)
    {
        // A node below itself would recurse without end. Trees with more than 64 levels below the
        // root are refused, too.
        if (depth > 64)
            throw new InvalidDataException("Its nodes hang in a circle.");

        var node = _root.GetProperty("nodes")[index];
        // Vectors are multiplied from the left here, so the node's own transform comes first and
        // its parent's second.
        var place = PlaceOf(node) * parent;
        if (node.TryGetProperty("mesh", out var mesh))
        {
            foreach (var part in _root.GetProperty("meshes")[mesh.GetInt32()].GetProperty("primitives").EnumerateArray())
                ReadPart(part, place);
        }

        if (node.TryGetProperty("children", out var children))
        {
            foreach (var child in children.EnumerateArray())
                ReadNode(child.GetInt32(), place, depth + 1);
        }
    }

    private static Matrix4x4 PlaceOf(JsonElement node)
    {
        if (node.TryGetProperty("matrix", out _))
        {
            var m = Floats(node, "matrix", []);
            // glTF stores columns for column vectors, Matrix4x4 has rows for row vectors. The two
            // differences cancel out, so the numbers are taken in file order, with the translation
            // in m[12] to m[14].
            return new Matrix4x4(m[0], m[1], m[2], m[3], m[4], m[5], m[6], m[7], m[8], m[9], m[10], m[11], m[12], m[13], m[14], m[15]);
        }

        var scale = Floats(node, "scale", [1, 1, 1]);
        var turn = Floats(node, "rotation", [0, 0, 0, 1]);
        var move = Floats(node, "translation", [0, 0, 0]);
        // The order matters: with scale 2 and move 1, a point at 3 lands at 7; moved first, it
        // would land at 8.
        return Matrix4x4.CreateScale(scale[0], scale[1], scale[2])
            * Matrix4x4.CreateFromQuaternion(new Quaternion(turn[0], turn[1], turn[2], turn[3]))
            * Matrix4x4.CreateTranslation(move[0], move[1], move[2]);
    }

    private void ReadPart(JsonElement part, in Matrix4x4 place)
    {
        const int triangleList = 4;
        // A missing mode means a triangle list. Parts of other kinds, such as lines or strips, are
        // left out without an error.
        if (part.TryGetProperty("mode", out var mode) && mode.GetInt32() != triangleList)
            return;

        var attributes = part.GetProperty("attributes");
        var positions = _accessors.Read(attributes.GetProperty("POSITION").GetInt32(), 3);
        var count = positions.Length / 3;
        var normals = Attribute("NORMAL", 3);
        var uvs = Attribute("TEXCOORD_0", 2);
        var colors = Attribute("COLOR_0", 4);
        var (paint, roughness) = PaintOf(part);
        // Keeps normals at right angles to surfaces that are scaled unevenly.
        Matrix4x4.Invert(place, out var inverse);
        var normalPlace = Matrix4x4.Transpose(inverse);

        // A part's indices start at 0, so they are shifted by the vertices already there: after 24
        // vertices, corner 5 becomes 29.
        var first = _vertices.Count;
        for (var i = 0; i < count; i++)
        {
            var position = Vector3.Transform(new Vector3(positions.AsSpan(i * 3, 3)), place);
            // Without normals in the file, the surface is lit as if it faced up.
            var normal = normals == null ? Vector3.UnitY : Vector3.Normalize(Vector3.TransformNormal(new Vector3(normals.AsSpan(i * 3, 3)), normalPlace));
            var uv = uvs == null ? default : new Vector2(uvs.AsSpan(i * 2, 2));
            // The vertex colour tints the material colour; its alpha is dropped.
            var color = colors == null ? paint : paint * new Vector3(colors.AsSpan(i * 4, 3));
            _vertices.Add(new ModelVertex(Handedness.FromFile(position), Handedness.FromFile(normal), uv, color, roughness));
        }

        // Without indices, each three vertices in a row form a triangle.
        var triangles = part.TryGetProperty("indices", out var indices)
            ? _accessors.ReadIndices(indices.GetInt32())
            : [.. Enumerable.Range(0, count)];
        // Must be tested before the shift, or a wrong index could land on a vertex of another
        // part.
        if (triangles.Any(index => index >= count))
            throw new InvalidDataException("A triangle names a corner that isn't there.");
        // Goes together with Handedness.FromFile above: Model needs corners whose cross product
        // points outwards, so don't change one without the other.
        Handedness.TurnTriangles(triangles);
        // An incomplete last triangle is cut off: of 8 indices, 6 remain.
        _triangles.AddRange(triangles.Take(triangles.Length / 3 * 3).Select(index => first + index));

        float[]? Attribute(string name, int width) => attributes.TryGetProperty(name, out var accessor) ? _accessors.Read(accessor.GetInt32(), width) : null;
    }

    private (Vector3 Color, float Roughness) PaintOf(JsonElement part)
    {
        const float plastic = 0.35f;
        // Parts without a material or without these settings are white and take the default
        // roughness.
        if (!part.TryGetProperty("material", out var index)
            || !_root.GetProperty("materials")[index.GetInt32()].TryGetProperty("pbrMetallicRoughness", out var surface))
            return (Vector3.One, plastic);

        var color = Floats(surface, "baseColorFactor", [1, 1, 1, 1]);
        // Vector3 takes the first three of the four numbers, so the alpha is ignored.
        return (new Vector3(color), surface.TryGetProperty("roughnessFactor", out var roughness) ? roughness.GetSingle() : plastic);
    }

    private static float[] Floats(JsonElement owner, string name, float[] other) =>
        owner.TryGetProperty(name, out var list) ? [.. list.EnumerateArray().Select(number => number.GetSingle())] : other;
}
