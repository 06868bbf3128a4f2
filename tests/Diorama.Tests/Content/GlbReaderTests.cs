/*
 * Feeds GlbReader with glb files built in memory and checks the model or the error that comes
 * back. The private File method wraps a JSON text in the binary container and appends a fixed
 * block of vertex data, so a test varies only the JSON or the length of the result. One test
 * follows a triangle through the change of handedness; the others expect an InvalidDataException.
 */
using System.Numerics;
using System.Text;
using Diorama.Content;

namespace Diorama.Tests.Content;

public class GlbReaderTests
{
    // One triangle in the plane z = 1, visible from +z. Vertex and material colours are multiplied, and the node moves it.
    private const string Triangle = """
        {"scene":0,"scenes":[{"nodes":[0]}],"nodes":[{"mesh":0,"translation":[5,0,1]}],
        "meshes":[{"primitives":[{"attributes":{"POSITION":0,"NORMAL":1,"COLOR_0":2},"material":0}]}],
        "materials":[{"pbrMetallicRoughness":{"baseColorFactor":[0.5,1,1,1],"roughnessFactor":0.25}}],
        "accessors":[
          {"bufferView":0,"componentType":5126,"count":3,"type":"VEC3"},
          {"bufferView":1,"componentType":5126,"count":3,"type":"VEC3"},
          {"bufferView":2,"componentType":5121,"count":3,"type":"VEC4"}],
        "bufferViews":[{"byteLength":36},{"byteOffset":36,"byteLength":36},{"byteOffset":72,"byteLength":12}]}
        """;

    [Fact]
    public void Reads_places_fronts_and_colours_into_the_left_handed_world()
    {
        var model = GlbReader.Read(File(Triangle), "triangle");

        // The corners span x from 0 to 1 and the node adds 5, so their middle is 5.5. Changing the
        // handedness negates x and leaves y and z as they are.
        Assert.Equal(new Bounds(new Vector3(-5.5f, 0.5f, 1), new Vector3(1, 1, 0)), model.Bounds);
        Assert.Equal(3, model.Points.Length);
        var corners = model.Triangles.Select(index => model.Vertices[index]).ToArray();
        // Negating x alone would turn the front to -z, so this is +z only if the reader also
        // reverses the order of the corners.
        var front = Vector3.Cross(corners[1].Position - corners[0].Position, corners[2].Position - corners[0].Position);
        Assert.Equal(Vector3.UnitZ, Vector3.Normalize(front));
        Assert.Equal(Vector3.UnitZ, corners[0].Normal);
        // The vertex byte 255 counts as 1 and is multiplied by the material's 0.5.
        Assert.Equal(0.5f, corners[0].Color.X, tolerance: 0.001f);
        Assert.Equal(0.25f, corners[0].Roughness, tolerance: 0.001f);
    }

    /// <summary>
    /// The node in the third case is its own child, which would never end if the reader just
    /// followed it. The fourth points to a mesh beyond the empty list.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{}")]
    [InlineData("""{"scenes":[{"nodes":[0]}],"nodes":[{"children":[0]}]}""")]
    [InlineData("""{"scenes":[{"nodes":[0]}],"nodes":[{"mesh":7}],"meshes":[]}""")]
    public void Names_a_damaged_file(string json)
    {
        var error = Assert.Throws<InvalidDataException>(() => GlbReader.Read(File(json), "models/broken"));
        Assert.Contains("models/broken", error.Message);
    }

    [Fact]
    public void Names_a_file_cut_short()
    {
        var whole = File(Triangle);
        // Of the 84 data bytes 44 remain: the 36 of the positions and 8 of the normals. The header
        // still announces the full length.
        Assert.Throws<InvalidDataException>(() => GlbReader.Read(whole[..^40], "models/cut"));
    }

    private static byte[] File(string json)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        var text = Encoding.UTF8.GetBytes(json);
        writer.Write("glTF"u8);
        writer.Write(2);
        writer.Write(12 + 8 + text.Length + 8 + 84);
        writer.Write(text.Length);
        writer.Write("JSON"u8);
        writer.Write(text);
        // Eighteen floats take 72 bytes and three colours of four bytes 12, which matches the
        // bufferViews in Triangle.
        writer.Write(84);
        writer.Write("BIN\0"u8);
        foreach (var number in new float[] { 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 1, 0, 0, 1 })
            writer.Write(number);
        writer.Write(Enumerable.Repeat((byte)255, 12).ToArray());
        return stream.ToArray();
    }
}
