using System.CommandLine;
using Brevonet;

namespace Workshop.Packs;

internal static class EncipherCommand
{
    public static Command Create()
    {
        var name = new Argument<string>("name") { Description = "The pack's name, like data/config." };
        var file = new Argument<FileInfo>("file") { Description = "Is replaced." }.AcceptExistingOnly();
        var key = new Option<string>("--key") { Description = "Instead of the game's own.", DefaultValueFactory = _ => "" };
        var command = new Command("encipher", "Treats an asset pack for a release: packs of tables are enciphered, others get a header.") { name, file, key };
        command.SetAction(wish => Run(wish.GetRequiredValue(name), wish.GetRequiredValue(file).FullName, wish.GetRequiredValue(key)));
        return command;
    }

    private static void Run(string name, string file, string key) => File.WriteAllBytes(file, LocalFileCrypt.EncryptPack(name, File.ReadAllBytes(file), key));
}
