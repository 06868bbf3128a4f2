namespace Diorama.Ui;

/// <summary>Colours from the bottom to the top of a text or of each letter, instead of its own. Two stops at the same height make a hard edge.</summary>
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
