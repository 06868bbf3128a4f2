/*
 * Lists the elements that a scene layout may contain and maps their names to kinds. Each kind
 * pairs a factory with attributes, and an attribute has a name, a default where one is given, a
 * parser where needed and a setter for the object made. Only "node" makes a Node here; the others
 * shown here go through Component, which adds a component to an existing node. All reads the
 * static fields, so it has to stay below them: static initialisers run from top to bottom, and a
 * field declared later would still be null.
 */
using Diorama.Bodies;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Ui;

namespace Diorama.Scenes;

internal static class SceneWords
{
    /// <summary>
    /// The number for "layer" is cut to an integer, and SetLayerDeep passes it on to the children
    /// that exist at that moment.
    /// </summary>
    private static readonly ElementKind Node = ElementKind.Of((name, parent) => new Node(name, parent))
        .Vector<Node>("pos", "0", static (node, value) => node.LocalPosition = value)
        .Vector<Node>("turn", "0 0 0", static (node, value) => node.LocalAngles = value)
        .Vector<Node>("scale", "1", static (node, value) => node.LocalScale = value)
        .Number<Node>("layer", 0, static (node, value) => node.SetLayerDeep((int)value))
        .Text<Node>("tag", static (node, value) => node.Tag = value)
        .Flag<Node>("active", true, static (node, value) => node.Active = value);

    /// <summary>
    /// An empty path gives null for both assets. A missing model is replaced by a box, while a
    /// material has no such replacement.
    /// </summary>
    private static readonly ElementKind Figure = Component<Figure>()
        .With<Figure, Model?>("model", "", ModelOrBox, static (figure, value) => figure.Model = value)
        .With<Figure, Material?>("material", "", Asset<Material>, static (figure, value) => figure.Material = value)
        .Choice<Figure, Shading>("shading", Shading.Lit, static (figure, value) => figure.Shading = value)
        .Color<Figure>("tint", "#FFFFFF", static (figure, value) => figure.Tint = value)
        .Flag<Figure>("shadow", true, static (figure, value) => figure.CastsShadow = value);

    /// <summary>
    /// The parser of "forms" returns a function instead of a list, because the forms depend on the
    /// node, which is known only in the setter. The component must be attached by then, since the
    /// setter reads solid.Node.
    /// </summary>
    private static readonly ElementKind Solid = Component<Solid>()
        .Choice<Solid, SolidKind>("kind", SolidKind.Free, static (solid, value) => solid.Kind = value)
        .Flag<Solid>("collides", true, static (solid, value) => solid.Collides = value)
        .Flag<Solid>("falls", true, static (solid, value) => solid.Falls = value)
        .Number<Solid>("mass", 1, static (solid, value) => solid.Mass = value)
        .Number<Solid>("friction", 0.5f, static (solid, value) => solid.Friction = value)
        .Number<Solid>("bounce", 0.1f, static (solid, value) => solid.Bounce = value)
        .Number<Solid>("damping", 0.5f, static (solid, value) => solid.Damping = value)
        .Number<Solid>("turndamping", 0.5f, static (solid, value) => solid.TurnDamping = value)
        .With<Solid, Func<Node, IReadOnlyList<Form>>>("forms", "hull", FormText.Read, static (solid, forms) => solid.Forms = forms(solid.Node));

    /// <summary>
    /// "layers" becomes a mask: "0 2" gives 1 | 4 = 5, and "all" sets all 32 bits.
    /// </summary>
    private static readonly ElementKind Camera = Component<Camera>()
        .Number<Camera>("fieldofview", 60, static (camera, value) => camera.FieldOfView = value)
        .Flag<Camera>("isflat", false, static (camera, value) => camera.IsFlat = value)
        .Number<Camera>("halfheight", 5, static (camera, value) => camera.HalfHeight = value)
        .Number<Camera>("near", 0.3f, static (camera, value) => camera.Near = value)
        .Number<Camera>("far", 1000, static (camera, value) => camera.Far = value)
        .Number<Camera>("depth", 0, static (camera, value) => camera.Depth = (int)value)
        .With<Camera, uint>("layers", "all", LayerBits, static (camera, value) => camera.Layers = value)
        .Color<Camera>("background", "#000000", static (camera, value) => camera.Background = value);

    private static readonly ElementKind Line = Component<Line>()
        .Number<Line>("width", 0, static (line, value) => line.Width = value)
        .Color<Line>("color", "#FFFFFF", static (line, value) => line.Color = value)
        .With<Line, Material?>("material", "", Asset<Material>, static (line, value) => line.Material = value);

    private static readonly ElementKind Skeleton = Component<Skeleton>()
        .Text<Skeleton>("animation", static (skeleton, value) => skeleton.Animation = value);

    public static Dictionary<string, ElementKind> All { get; } = new()
    {
        ["node"] = Node,
        ["figure"] = Figure,
        ["solid"] = Solid,
        ["particles"] = ParticleWords.Kind,
        ["camera"] = Camera,
        ["line"] = Line,
        ["skeleton"] = Skeleton,
    };

    /// <summary>
    /// Node.Add returns the component even if it refuses it with a warning, so the setters still
    /// get an object.
    /// </summary>
    private static ElementKind Component<T>() where T : Component, new() => ElementKind.Of((_, node) => node.Add(new T()));

    // If a model is missing, an error is logged and a box is shown.
    private static Model? ModelOrBox(string path) => path.Length == 0 ? null : Assets.Now<Model>(path) ?? Assets.Now<Model>("builtin/box");

    /// <summary>
    /// Stops at an empty path, so that the default "" means no asset and nothing is looked up.
    /// </summary>
    private static T? Asset<T>(string path) where T : class => path.Length == 0 ? null : Assets.Now<T>(path);

    // Converts a list of layer numbers to a bit mask.
    private static uint LayerBits(string text) =>
        text == "all" ? uint.MaxValue : AttributeText.Words(text).Aggregate(0u, static (bits, layer) => bits | 1u << (int)AttributeText.Number(layer));
}
