/*
 * Gives a test its own new temporary folder, with paths relative to it, and deletes it with all
 * its contents on disposal.
 */
namespace Testing;

public sealed class TestFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("diorama-").FullName;

    /// <summary>
    /// The property Path hides the class of that name, hence the full System.IO.Path.
    /// </summary>
    public string this[string path] => System.IO.Path.Combine(Path, path);

    public void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    public void Write(string path, byte[] data)
    {
        // Creates missing parent folders, so nested paths can be written directly.
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(this[path])!);
        File.WriteAllBytes(this[path], data);
    }

    // Doesn't hinder another process that replaces the file.
    public byte[] Read(string path)
    {
        using var stream = new FileStream(this[path], FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        var data = new byte[stream.Length];
        stream.ReadExactly(data);
        return data;
    }

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
