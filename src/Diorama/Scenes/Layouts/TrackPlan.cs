using Diorama.Motion;

namespace Diorama.Scenes;

/// <summary>One value that a transition animates.</summary>
/// <param name="From">Null: the current value.</param>
/// <param name="At">Seconds after the start.</param>
/// <param name="Times">-1: endless.</param>
internal sealed record TrackPlan(string Node, string Value, float? From, float To, float At, float Time, Ease Ease, int Times, Loop Loop)
{
    public static readonly string[] Values = ["x", "y", "z", "scale", "scalex", "scaley", "turn", "opacity", "fill", "active"];

    /// <summary>Seconds until the end. Endless repetitions count once.</summary>
    public float End => At + Time * Math.Max(1, Times);

    /// <summary>Parses a number; true and false are 1 and 0.</summary>
    public static float Number(string text) => text is "true" or "false" ? (text == "true" ? 1 : 0) : AttributeText.Number(text);
}
