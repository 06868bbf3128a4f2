/*
 * Picks one file in a folder and spoils it in one of five ways. The choices come from the seed, so
 * the same seed and the same files give the same damage.
 */
using Diorama;

namespace Workshop.Play.Wild;

/// <summary>Damages files between two runs, like a failing disk, a crash while writing, or a user who deletes files.</summary>
internal sealed class Damage(ulong seed)
{
    private readonly Rng _random = new(seed);

    public void Do(string folder)
    {
        // Sorted, because the system lists files in no fixed order and the seed would then pick
        // differently. Backups and files already set aside as damaged are left alone.
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)
            .Where(file => !file.EndsWith(".bak", StringComparison.Ordinal) && !file.Contains(".damaged-", StringComparison.Ordinal)).ToList();
        var file = _random.Pick(files);
        var data = File.ReadAllBytes(file);
        switch (_random.Next(0, 5))
        {
            case 0: File.WriteAllBytes(file, []); break;
            case 1: File.WriteAllBytes(file, data[..(data.Length / 2)]); break;
            case 2: File.WriteAllBytes(file, new byte[data.Length]); break;
            // The file itself stays whole here. Only a half-written new version appears beside it.
            case 3: File.WriteAllBytes($"{file}.new", data[..(data.Length / 2)]); break;
            case 4: File.Delete(file); break;
        }
    }
}
