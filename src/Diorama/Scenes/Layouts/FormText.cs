/*
 * Parses the text once and returns a function that gives the forms for a particular node. Forms
 * with numbers are created up front and shared by all nodes, while "hull" has to wait for the
 * node, whose Figure supplies the model.
 */
using System.Numerics;
using Diorama.Bodies;
using Diorama.Drawing;

namespace Diorama.Scenes;

/// <summary>Parses the shapes of a solid: "hull", "box w h d", "ball r", "capsule r h", each with an optional centre, separated by ";".</summary>
internal static class FormText
{
    public static Func<Node, IReadOnlyList<Form>> Read(string text)
    {
        var forms = text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(ReadOne).ToArray();
        // OfType drops the nulls of hulls whose node has no model.
        return node => [.. forms.Select(form => form(node)).OfType<Form>()];
    }

    private static Func<Node, Form?> ReadOne(string text)
    {
        var words = AttributeText.Words(text);
        var numbers = words.Skip(1).Select(static word => AttributeText.Number(word)).ToArray();
        // The higher count includes a centre: "box 1 2 3" has none, "box 1 2 3 0 1 0" is centred
        // on (0, 1, 0).
        Form? form = (words[0], numbers.Length) switch
        {
            ("box", 3 or 6) => new Form.Box(new Vector3(numbers), Center(numbers, 3)),
            ("ball", 1 or 4) => new Form.Ball(numbers[0], Center(numbers, 1)),
            ("capsule", 2 or 5) => new Form.Capsule(numbers[0], numbers[1], Center(numbers, 2)),
            ("hull", 0) => null,
            _ => throw new FormatException($"'{text}' is no form."),
        };
        // Null can only mean "hull" here, since unknown words have thrown.
        return form != null ? _ => form : static node => node.Get<Figure>()?.Model is { } model ? new Form.Hull(model) : null;
    }

    private static Vector3 Center(float[] numbers, int from) => numbers.Length > from ? new Vector3(numbers.AsSpan(from)) : default;
}
