using System.Security.Cryptography;
using System.Text;

namespace Diorama.Storage;

/// <summary>Replaces several files at once: after a crash, either all are new or all are old.</summary>
internal static class FileSet
{
    // The last line of the list. Without it the list is incomplete.
    private const string End = "end";

    public static void Write(string list, IReadOnlyList<(string File, byte[] Data)> files)
    {
        try
        {
            Finish(list);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // These files get newer contents now, or stay unchanged.
        }

        var changed = files.Where(static file => !SafeFile.Holds(file.File, file.Data)).ToList();
        if (changed.Count == 0)
            return;
        // An unfinished save keeps its contents until this one's list has replaced it, and this one then completes it.
        var isWaiting = File.Exists(list);
        if (isWaiting)
        {
            var others = Read(list).Where(old => Has(SafeFile.Prepared(old.File), old.Digest) && !files.Any(file => Path.GetFullPath(file.File) == old.File));
            changed.AddRange(others.Select(static old => (old.File, File.ReadAllBytes(SafeFile.Prepared(old.File)))).ToList());
        }
        else if (changed is [var only])
        {
            SafeFile.Write(only.File, only.Data);
            return;
        }

        // The new contents are written beside the files, then a list of them. From then on the save is valid, and the next start completes it.
        try
        {
            foreach (var (file, data) in changed)
                SafeFile.Prepare(isWaiting ? Next(file) : file, data);
            WriteList(list, changed);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            foreach (var (file, _) in changed)
                File.Delete(SafeFile.Prepared(isWaiting ? Next(file) : file));
            throw;
        }
        if (isWaiting)
            Finish(list);
        else
            Place(list, changed.Select(static file => file.File));
    }

    // Completes a save that was interrupted after its list had been written. If a file is locked, the list is kept for the next attempt.
    public static void Finish(string list)
    {
        if (!File.Exists(list))
            return;
        var files = Read(list);
        foreach (var (file, digest) in files)
        {
            if (Has(SafeFile.Prepared(Next(file)), digest))
                File.Move(SafeFile.Prepared(Next(file)), SafeFile.Prepared(file), overwrite: true);
        }
        var ready = files.Where(static file => Has(SafeFile.Prepared(file.File), file.Digest)).ToList();
        // Another program, like an older version of the game, has written one of the files since. Restoring the others would mix old and new.
        if (files.Except(ready).Any(static file => !Has(file.File, file.Digest)))
            File.Delete(list);
        else
            Place(list, ready.Select(static file => file.File));
    }

    // Where a save prepares its contents while an earlier one is unfinished.
    private static string Next(string file) => file + ".next";

    private static void Place(string list, IEnumerable<string> files)
    {
        Exception? failure = null;
        foreach (var file in files)
        {
            try
            {
                SafeFile.Place(file);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                failure ??= error;
            }
        }
        if (failure is not null)
            throw new IOException(failure.Message, failure);
        Doom.Near();
        File.Delete(list);
    }

    private static void WriteList(string list, List<(string File, byte[] Data)> files)
    {
        var folder = Path.GetDirectoryName(list)!;
        var lines = files.Select(file => $"{Digest(file.Data)} {Path.GetRelativePath(folder, file.File)}\n");
        SafeFile.Prepare(list, Encoding.UTF8.GetBytes(string.Concat(lines) + End));
        Doom.Near();
        File.Move(SafeFile.Prepared(list), list, overwrite: true);
    }

    // Empty if the list is incomplete. A damaged line names a file that doesn't exist.
    private static List<(string File, string Digest)> Read(string list)
    {
        var folder = Path.GetDirectoryName(list)!;
        var lines = File.ReadAllLines(list);
        return lines is [.., End] ? [.. lines[..^1].Select(static line => line.Split(' ', 2)).Select(parts => (Path.GetFullPath(parts[^1].Replace("\0", ""), folder), parts[0]))] : [];
    }

    private static bool Has(string file, string digest) => File.Exists(file) && Digest(File.ReadAllBytes(file)) == digest;

    private static string Digest(byte[] data) => Convert.ToHexStringLower(SHA256.HashData(data));
}
