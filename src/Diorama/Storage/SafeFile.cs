/*
 * Keeps versions of a file side by side, told apart by suffix: the current one, the previous one
 * as backup, and a new one that is still being written. Write first calls Prepare, which fills the
 * new file completely, and then Place, which swaps it in by renaming. Place needs a preceding
 * Prepare for the same file. Latest falls back to the backup if the file itself is missing.
 */
namespace Diorama.Storage;

/// <summary>Replaces and reads files safely: after a crash, either the old or the new version is complete.</summary>
internal static class SafeFile
{
    private const string Backup = ".bak";
    private const string Unfinished = ".new";
    private const string Damaged = ".damaged-";

    // Includes files of which only the backup exists.
    public static IEnumerable<string> In(string folder) => Directory.GetFiles(folder)
        .Where(file => !file.EndsWith(Unfinished, StringComparison.Ordinal) && !Path.GetFileName(file).Contains(Damaged))
        .Select(file => file.EndsWith(Backup, StringComparison.Ordinal) ? file[..^Backup.Length] : file)
        .Distinct();

    public static string? Latest(string file) => File.Exists(file) ? file : BackupOf(file);

    public static string? BackupOf(string file) => File.Exists(file + Backup) ? file + Backup : null;

    public static string Prepared(string file) => file + Unfinished; // where Prepare writes the new content

    /// <summary>
    /// Equal content isn't written again. Otherwise the backup would become a second copy of it,
    /// and the older version would be lost.
    /// </summary>
    public static void Write(string file, byte[] data)
    {
        if (Holds(file, data))
            return;
        Prepare(file, data);
        try
        {
            Place(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            File.Delete(Prepared(file));
            throw;
        }
    }

    public static void Prepare(string file, byte[] data)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        try
        {
            using var stream = new FileStream(Prepared(file), FileMode.Create, FileAccess.Write);
            stream.Write(data);
            // Without this, the renaming in Place could reach the disk before the content, and a
            // crash would leave a partial file.
            stream.Flush(flushToDisk: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            File.Delete(Prepared(file));
            throw;
        }
    }

    public static void Place(string file)
    {
        Doom.Near();
        if (File.Exists(file))
        {
            // In the same step, the old version becomes the backup.
            File.Replace(Prepared(file), file, file + Backup);
            return;
        }
        File.Move(Prepared(file), file);
        Doom.Near();
        // The first version gets a backup at once.
        if (!File.Exists(file + Backup))
            File.Copy(file, file + Backup);
    }

    public static void RenewBackup(string file)
    {
        // The copy is completed under another name, so the old backup stays whole until the move
        // replaces it.
        Prepare(file, File.ReadAllBytes(file));
        Doom.Near();
        File.Move(Prepared(file), file + Backup, overwrite: true);
    }

    public static void SetAside(string file)
    {
        // Takes the first free number: beside a.txt.damaged-1, the next is a.txt.damaged-2.
        var number = 1;
        while (File.Exists(file + Damaged + number))
            number++;
        File.Move(file, file + Damaged + number);
    }

    // The backup is deleted first. Otherwise a crash in between would restore the deleted file from it.
    public static void Delete(string file)
    {
        File.Delete(file + Backup);
        File.Delete(file);
    }

    /// <summary>
    /// The lengths are compared first, so a file of another size isn't read.
    /// </summary>
    public static bool Holds(string file, byte[] data) =>
        new FileInfo(file) is { Exists: true } info && info.Length == data.Length && File.ReadAllBytes(file).AsSpan().SequenceEqual(data);
}
