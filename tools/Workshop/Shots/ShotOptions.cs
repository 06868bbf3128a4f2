using System.Globalization;
using Brevonet;

namespace Workshop.Shots;

internal sealed record ShotOptions(IReadOnlyList<string> Subjects, string Target, IReadOnlyList<ELangType> Languages, IReadOnlyList<(int Width, int Height)> Sizes, IReadOnlyList<(string State, string Page)> Pages, IReadOnlyList<string> Templates)
{
    private const string All = "all";

    /// <summary>Null when something is missing.</summary>
    /// <param name="leastSubjects">The last name is where the pictures go.</param>
    public static ShotOptions? Parse(string[] args, int leastSubjects = 1)
    {
        var names = new List<string>();
        var pages = new List<(string, string)>();
        var templates = new List<string>();
        ELangType[] languages = [ELangType.EN];
        (int, int)[] sizes = [(1080, 1920)];
        for (var i = 0; i < args.Length; i++)
        {
            if (!args[i].StartsWith("--", StringComparison.Ordinal))
            {
                names.Add(args[i]);
                continue;
            }
            if (i + 1 == args.Length)
                return null;
            var value = args[++i];
            switch (args[i - 1])
            {
                case "--lang":
                    languages = value == All ? Enum.GetValues<ELangType>() : [.. value.Split(',').Select(name => Enum.Parse<ELangType>(name, ignoreCase: true))];
                    break;
                case "--size":
                    sizes = [.. value.Split(',').Select(ParseSize)];
                    break;
                case "--set":
                    pages.Add((value.Split('=')[0], value.Split('=')[1]));
                    break;
                case "--show":
                    templates.Add(value);
                    break;
                default:
                    return null;
            }
        }
        return names.Count <= leastSubjects ? null : new ShotOptions(names[..^1], names[^1], languages, sizes, pages, templates);
    }

    /// <summary>"GetHPUI.png", or "GetHPUI-ja-1600x1200.png" where there are several.</summary>
    public string FileFor(string subject, ELangType language, (int Width, int Height) size)
    {
        if (Target.EndsWith(".png", StringComparison.Ordinal))
            return Path.GetFullPath(Target);
        var name = subject[(subject.LastIndexOf('/') + 1)..];
        if (Languages.Count > 1)
            name += $"-{language}".ToLowerInvariant();
        if (Sizes.Count > 1)
            name += $"-{size.Width}x{size.Height}";
        return Path.GetFullPath(Path.Combine(Target, name + ".png"));
    }

    private static (int Width, int Height) ParseSize(string text)
    {
        var sides = text.Split('x');
        return (int.Parse(sides[0], CultureInfo.InvariantCulture), int.Parse(sides[1], CultureInfo.InvariantCulture));
    }
}
