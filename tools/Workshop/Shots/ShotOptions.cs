using Brevonet;
using Diorama.Inputs;

namespace Workshop.Shots;

internal sealed record ShotOptions(IReadOnlyList<string> Subjects, string Target, IReadOnlyList<ELangType> Languages, IReadOnlyList<(int Width, int Height)> Sizes, IReadOnlyList<(string State, string Page)> Pages, IReadOnlyList<string> Templates, IReadOnlyList<Key> Keys)
{
    // Such as "GetHPUI.png", or "GetHPUI-ja-1600x1200.png" if there are several pictures. With a target like "out.png", the first subject is called "out".
    public string FileFor(string subject, ELangType language, (int Width, int Height) size)
    {
        var name = subject[(subject.LastIndexOf('/') + 1)..];
        var file = !Target.EndsWith(".png", StringComparison.Ordinal) ? Path.Combine(Target, name)
            : subject == Subjects[0] ? Target[..^4]
            : $"{Target[..^4]}-{name}";
        if (Languages.Count > 1)
            file += $"-{language}".ToLowerInvariant();
        if (Sizes.Count > 1)
            file += $"-{size.Width}x{size.Height}";
        return Path.GetFullPath(file + ".png");
    }
}
