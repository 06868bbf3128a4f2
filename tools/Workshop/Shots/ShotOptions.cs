using Brevonet;
using Diorama.Inputs;

namespace Workshop.Shots;

internal sealed record ShotOptions(IReadOnlyList<string> Subjects, string Target, IReadOnlyList<ELangType> Languages, IReadOnlyList<(int Width, int Height)> Sizes, IReadOnlyList<(string State, string Page)> Pages, IReadOnlyList<string> Templates, IReadOnlyList<Key> Keys)
{
    // Such as "GetHPUI.png", or "GetHPUI-ja-1600x1200.png" if there are several pictures.
    public string FileFor(string subject, ELangType language, (int Width, int Height) size)
    {
        if (Target.EndsWith(".png", StringComparison.Ordinal)) // otherwise a folder
            return Path.GetFullPath(Target);
        var name = subject[(subject.LastIndexOf('/') + 1)..];
        if (Languages.Count > 1)
            name += $"-{language}".ToLowerInvariant();
        if (Sizes.Count > 1)
            name += $"-{size.Width}x{size.Height}";
        return Path.GetFullPath(Path.Combine(Target, name + ".png"));
    }
}
