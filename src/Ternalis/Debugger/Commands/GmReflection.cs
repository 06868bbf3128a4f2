/*
 * Splits a typed line at white space and matches it against the known commands; a match logs the
 * call, and JumpLevel also sends its level, still as text, through TestCommands.LevelChosen.
 */
using System.Text.RegularExpressions;
using Brevonet.Console;

namespace CommonGameModule.Debugger;

/// <summary>Runs text commands: a name and arguments, separated by spaces.</summary>
public static partial class GmReflection
{
    public static void GmStrParse(string text) // unknown commands are ignored
    {
        var commands = new GmCommands();
        // Name and number of parts must both fit: "AddItem 5 10" matches, "AddItem 5" doesn't. A
        // blank at either end gives an empty extra part and so no match.
        switch (Blanks().Split(text))
        {
            case [nameof(GmCommands.AddItem), var id, var count]:
                commands.AddItem(id, count);
                break;
            case [nameof(GmCommands.JumpLevel), var level]:
                commands.JumpLevel(level);
                break;
        }
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex Blanks();

    public sealed class GmCommands
    {
        public void AddItem(object itemId, object itemCount) => NLogger.Log($"[AddItem]itemId:{itemId}itemCount:{itemCount}");

        public void JumpLevel(object level)
        {
            NLogger.Log($"JumpLevel {level}");
            TestCommands.LevelChosen.Send(level);
        }
    }
}
