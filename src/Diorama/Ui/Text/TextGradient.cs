namespace Diorama.Ui;

/// <summary>Colours from the bottom of a text to its top. They replace the text's own and those of its markup.</summary>
/// <param name="Stops">From the lowest to the highest. Two at one height make a hard edge.</param>
/// <param name="PerLetter">Each letter runs through all colours; else the whole text does, with all its lines.</param>
public sealed record TextGradient(IReadOnlyList<GradientStop> Stops, bool PerLetter = false)
{
    internal Rgba ColorAt(float height)
    {
        for (var i = 0; i < Stops.Count; i++)
        {
            if (height >= Stops[i].At)
                continue;
            return i == 0 ? Stops[0].Color : Rgba.Blend(Stops[i - 1].Color, Stops[i].Color, (height - Stops[i - 1].At) / (Stops[i].At - Stops[i - 1].At));
        }
        return Stops.Count == 0 ? new Rgba(1, 1, 1) : Stops[^1].Color;
    }
}
