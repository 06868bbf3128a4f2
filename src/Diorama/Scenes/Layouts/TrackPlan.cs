using Diorama.Motion;

namespace Diorama.Scenes;

// One value that a transition animates. Without From it starts at the current value. At is in seconds after the start, Times -1 is endless.
internal sealed record TrackPlan(string Node, string Value, float? From, float To, float At, float Time, Ease Ease, int Times, Loop Loop)
{
    public static readonly string[] Values = ["x", "y", "z", "scale", "scalex", "scaley", "turn", "opacity", "fill", "active"];

    public float End => At + Time * Math.Max(1, Times); // in seconds; endless repetitions count once

    public static float Number(string text) => text is "true" or "false" ? (text == "true" ? 1 : 0) : AttributeText.Number(text);
}
