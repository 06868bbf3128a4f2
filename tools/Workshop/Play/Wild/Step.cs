using System.Globalization;

namespace Workshop.Play.Wild;

/// <summary>A step of a wild player as text, like "touch GamePlayUI/BtnPause 0.5". Equal steps give equal games.</summary>
internal sealed record Step(string Text)
{
    private readonly string[] _words = Text.Split(' ');

    public string Act => _words[0];

    public static Step Of(string act, params object[] words) =>
        new(string.Join(' ', [act, .. words.Select(word => word is float number ? number.ToString("0.###", CultureInfo.InvariantCulture) : $"{word}")]));

    public string Word(int place) => place < _words.Length ? _words[place] : ""; // 0 is the action

    public float Number(int place) => float.TryParse(Word(place), CultureInfo.InvariantCulture, out var number) ? number : 0;

    public override string ToString() => Text;
}
