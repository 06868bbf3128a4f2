using System.Globalization;
using Brevonet;

namespace Workshop.Shots;

internal sealed record ShotOptions(IReadOnlyList<string> Subjects, string Target, ELangType Language, int Width, int Height, IReadOnlyList<(string State, string Page)> Pages, IReadOnlyList<string> Templates)
{
    /// <summary>Null when something is missing.</summary>
    /// <param name="leastSubjects">The last name is where the pictures go.</param>
    public static ShotOptions? Parse(string[] args, int leastSubjects = 1)
    {
        var names = new List<string>();
        var pages = new List<(string, string)>();
        var templates = new List<string>();
        var language = ELangType.EN;
        var size = new[] { 1080, 1920 };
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
                    language = Enum.Parse<ELangType>(value, ignoreCase: true);
                    break;
                case "--size":
                    size = [.. value.Split('x').Select(text => int.Parse(text, CultureInfo.InvariantCulture))];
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
        return names.Count <= leastSubjects ? null : new ShotOptions(names[..^1], names[^1], language, size[0], size[1], pages, templates);
    }

    public string FileFor(string subject) => Path.GetFullPath(
        Target.EndsWith(".png", StringComparison.Ordinal) ? Target : Path.Combine(Target, subject[(subject.LastIndexOf('/') + 1)..] + ".png"));
}
