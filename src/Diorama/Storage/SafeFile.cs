namespace Diorama.Storage;

/// <summary>Replaces and reads files so that, whenever the program or the machine stops, the old or the new one is there as a whole.</summary>
internal static class SafeFile
{
    private const string Backup = ".bak";
    private const string Unfinished = ".new";
    private const string Damaged = ".damaged-";

    /// <summary>The files directly in a folder that <see cref="Latest"/> finds.</summary>
    public static IEnumerable<string> In(string folder) => Directory.GetFiles(folder)
        .Where(file => !file.EndsWith(Unfinished, StringComparison.Ordinal) && !Path.GetFileName(file).Contains(Damaged))
        .Select(file => file.EndsWith(Backup, StringComparison.Ordinal) ? file[..^Backup.Length] : file)
        .Distinct();

    /// <summary>The file, or its backup when the file itself has been set aside; null when there is neither.</summary>
    public static string? Latest(string file) => File.Exists(file) ? file : BackupOf(file);

    /// <summary>Null when there is none.</summary>
    public static string? BackupOf(string file) => File.Exists(file + Backup) ? file + Backup : null;

    /// <summary>Where <see cref="Prepare"/> leaves the new content.</summary>
    public static string Prepared(string file) => file + Unfinished;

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

    /// <summary>Writes the new content beside the file, which stays as it is.</summary>
    public static void Prepare(string file, byte[] data)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        try
        {
            using var stream = new FileStream(Prepared(file), FileMode.Create, FileAccess.Write);
            stream.Write(data);
            stream.Flush(flushToDisk: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            File.Delete(Prepared(file));
            throw;
        }
    }

    /// <summary>Puts the prepared content in the file's place. The old one becomes its backup.</summary>
    public static void Place(string file)
    {
        Doom.Near();
        if (File.Exists(file))
        {
            File.Replace(Prepared(file), file, file + Backup);
            return;
        }
        File.Move(Prepared(file), file);
        Doom.Near();
        // The very first version gets a backup at once.
        if (!File.Exists(file + Backup))
            File.Copy(file, file + Backup);
    }

    public static void RenewBackup(string file)
    {
        Prepare(file, File.ReadAllBytes(file));
        Doom.Near();
        File.Move(Prepared(file), file + Backup, overwrite: true);
    }

    public static void SetAside(string file)
    {
        var number = 1;
        while (File.Exists(file + Damaged + number))
            number++;
        File.Move(file, file + Damaged + number);
    }

    /// <summary>The backup goes first: interrupted the other way round, the deleted file would come back from it.</summary>
    public static void Delete(string file)
    {
        File.Delete(file + Backup);
        File.Delete(file);
    }

    public static bool Holds(string file, byte[] data) =>
        new FileInfo(file) is { Exists: true } info && info.Length == data.Length && File.ReadAllBytes(file).AsSpan().SequenceEqual(data);
}
