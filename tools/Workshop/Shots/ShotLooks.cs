/*
 * Defines the options for language, size, pages, templates and keys, and turns the parsed result
 * into ShotOptions. The constructor adds the options to a command, and Read is called later, from
 * that command's action. The parsers share Split, which turns unreadable parts into errors of the
 * command line.
 */
using System.CommandLine;
using System.CommandLine.Parsing;
using System.Globalization;
using Brevonet;
using Diorama.Inputs;

namespace Workshop.Shots;

/// <summary>The common options of all commands that draw screens. Only `shot` draws variants; the others play one game.</summary>
internal sealed class ShotLooks
{
    /// <summary>
    /// Names may be written in any case, so "en,ja" works, but "all" must be in small letters.
    /// </summary>
    private readonly Option<ELangType[]> _languages = new("--lang")
    {
        Description = "EN,JA or all.",
        CustomParser = result => result.Tokens[0].Value == "all" ? Enum.GetValues<ELangType>() : Split(result, part => Enum.Parse<ELangType>(part, ignoreCase: true)),
        DefaultValueFactory = _ => [ELangType.EN],
    };

    /// <summary>
    /// "1080x1920,1600x1200" becomes two pairs. A part without "x" has no second side, and Split
    /// reports the failed index as an error.
    /// </summary>
    private readonly Option<(int Width, int Height)[]> _sizes = new("--size")
    {
        Description = "1080x1920,1600x1200.",
        CustomParser = result => Split(result, part => part.Split('x') is var sides ? (Number(sides[0]), Number(sides[1])) : default),
        DefaultValueFactory = _ => [(1080, 1920)],
    };

    private readonly Option<string[]> _pages = new("--set") { Description = "State=page, as often as needed." };
    private readonly Option<string[]> _templates = new("--show") { Description = "A template to show once." };

    private readonly Option<Key[]> _keys = new("--keys")
    {
        Description = "Tab,Tab,Right: keys to press first.",
        CustomParser = result => Split(result, part => Enum.Parse<Key>(part, ignoreCase: true)),
    };

    /// <summary>
    /// Without variants, only language and size are added, each limited to one value, since the
    /// other commands play a single game.
    /// </summary>
    public ShotLooks(Command command, bool hasVariants = false)
    {
        command.Add(_languages);
        command.Add(_sizes);
        if (!hasVariants)
        {
            AllowOne(_languages, "JA, for example.");
            AllowOne(_sizes, "1600x1200, for example.");
            return;
        }
        command.Add(_pages);
        command.Add(_templates);
        command.Add(_keys);
    }

    /// <summary>
    /// Takes the last name as the target, so there must be at least one name. Options that weren't
    /// added or given become empty lists, and "color=red" becomes the state "color" with the page
    /// "red".
    /// </summary>
    public ShotOptions Read(ParseResult wish, string[] names) => new(
        names[..^1],
        names[^1], // the target file or folder
        wish.GetRequiredValue(_languages),
        wish.GetRequiredValue(_sizes),
        [.. (wish.GetValue(_pages) ?? []).Select(page => (page.Split('=')[0], page.Split('=')[^1]))],
        wish.GetValue(_templates) ?? [],
        wish.GetValue(_keys) ?? []);

    private static void AllowOne(Option option, string description)
    {
        option.Description = description;
        // Looks at the raw text, since "all" and commas are what give several values. A default
        // has no tokens and passes.
        option.Validators.Add(result =>
        {
            if (result.Tokens.Any(static token => token.Value == "all" || token.Value.Contains(',')))
                result.AddError($"'{option.Name}' takes only one value here.");
        });
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    // Null, with an error, if a part is invalid.
    private static T[]? Split<T>(ArgumentResult result, Func<string, T> read)
    {
        try
        {
            // The list is built inside the try block. Select reads each part only then, so
            // building it later would let the exceptions escape.
            return [.. result.Tokens[0].Value.Split(',').Select(read)];
        }
        catch (Exception e) when (e is FormatException or ArgumentException or IndexOutOfRangeException)
        {
            result.AddError($"'{result.Tokens[0].Value}' can't be read: {e.Message}");
            return null;
        }
    }
}
