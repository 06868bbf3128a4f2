/*
 * Converts one pack file in place with LocalFileCrypt. The name given, not the file's path, is
 * passed on as the pack's name, so the two must belong together.
 */
using System.CommandLine;
using Brevonet;

namespace Workshop.Packs;

internal static class EncipherCommand
{
    public static Command Create()
    {
        var name = new Argument<string>("name") { Description = "The pack's name, like data/config." };
        // A missing file is reported while the words are parsed, before Run is called.
        var file = new Argument<FileInfo>("file") { Description = "The pack's file, which is overwritten." }.AcceptExistingOnly();
        var key = new Option<string>("--key") { Description = "Replaces the game's own key.", DefaultValueFactory = _ => "" };
        var command = new Command("encipher", "Prepares an asset pack for a release: encrypts tables, and adds a header to other packs.") { name, file, key };
        command.SetAction(wish => Run(wish.GetRequiredValue(name), wish.GetRequiredValue(file).FullName, wish.GetRequiredValue(key)));
        return command;
    }

    /// <summary>
    /// The whole file is read and converted before it is opened for writing, so an exception in
    /// EncryptPack leaves it unchanged. No copy of the old content is kept.
    /// </summary>
    private static void Run(string name, string file, string key) => File.WriteAllBytes(file, LocalFileCrypt.EncryptPack(name, File.ReadAllBytes(file), key));
}
