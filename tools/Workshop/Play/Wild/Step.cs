using System.Globalization;

namespace Workshop.Play.Wild;

/// <summary>One thing that a wild player does, as a line of text like "touch GamePlayUI/BtnPause 0.5". The same lines play the same game.</summary>
internal sealed record Step(string Text)
{
    private readonly string[] _words = Text.Split(' ');

    public string Act => _words[0];

    public static Step Of(string act, params object[] words) =>
        new(string.Join(' ', [act, .. words.Select(word => word is float number ? number.ToString("0.###", CultureInfo.InvariantCulture) : $"{word}")]));

    /// <param name="place">From 1: the act itself is the first word.</param>
    public string Word(int place) => place < _words.Length ? _words[place] : "";

    public float Number(int place) => float.TryParse(Word(place), CultureInfo.InvariantCulture, out var number) ? number : 0;

    public override string ToString() => Text;
}
