/*
 * Lists the elements of the UI layout language with their attributes, defaults, parsers and
 * setters. Kinds build on each other through the second argument of ElementKind.Of: Image, Text,
 * Scroll and Model on Box; Panel, Button, Slider, Progress and Input on Image; Toggle and DropDown
 * on Button. The setters of a base kind are typed to its class, so a factory must make an object
 * that is also of that class. Static initialisers run from top to bottom, so a base has to stand
 * above the kinds that use it, and All below them all.
 */
using System.Numerics;
using Diorama.Content;
using Diorama.Inputs;
using Diorama.Ui;

namespace Diorama.Scenes;

internal static class UiWords
{
    /// <summary>
    /// "gap", "pad", "cell" and "fit" each replace one part of the node's Arrange through a
    /// with-expression, so they keep what the others have set. "arrange" turns "none" into a null
    /// flow, and an empty "hitshape" or "sort" also becomes null. "scale" takes only x and y; z
    /// stays 1.
    /// </summary>
    private static readonly ElementKind Box = ElementKind.Of(static (name, parent) => new UiNode(name, parent))
        .With<UiNode, Vector2>("scale", "1", AttributeText.Pair, static (node, value) => node.LocalScale = new Vector3(value, 1))
        .With<UiNode, Vector3>("turn", "0", Turn, static (node, value) => node.LocalAngles = value)
        .Number<UiNode>("opacity", 1, static (node, value) => node.Opacity = value)
        .Choice<UiNode, Look>("look", Look.Plain, static (node, value) => node.Look = value)
        .Color<UiNode>("color", "#FFFFFF", static (node, value) => node.Color = value)
        .Flag<UiNode>("hit", false, static (node, value) => node.Hit = value)
        .With<UiNode, Vector2[]?>("hitshape", "", static text => text.Length == 0 ? null : AttributeText.Points(text), static (node, value) => node.HitShape = value)
        .Flag<UiNode>("focus", false, static (node, value) => node.TakesFocus = value)
        .Flag<UiNode>("touchable", true, static (node, value) => node.Touchable = value)
        .Flag<UiNode>("clip", false, static (node, value) => node.Clip = value)
        .Flag<UiNode>("outside", false, static (node, value) => node.IsOutside = value)
        .With<UiNode, UiSort?>("sort", "", Sort, static (node, value) => node.Sort = value)
        .Text<UiNode>("tag", static (node, value) => node.Tag = value)
        .With<UiNode, Flow?>("arrange", "none", static text => text == "none" ? null : AttributeText.Choice<Flow>(text), ArrangeWords.SetFlow)
        .With<UiNode, Vector2>("gap", "0", AttributeText.Pair, static (node, value) => ArrangeWords.Change(node, arrange => arrange with { Gap = value }))
        .With<UiNode, Sides>("pad", "0", AttributeText.Sides, static (node, value) => ArrangeWords.Change(node, arrange => arrange with { Pad = value }))
        .With<UiNode, Vector2>("cell", "0", AttributeText.Pair, static (node, value) => ArrangeWords.Change(node, arrange => arrange with { Cell = value }))
        .Number<UiNode>("columns", 0, ArrangeWords.SetColumns)
        .Flag<UiNode>("fit", false, static (node, value) => ArrangeWords.Change(node, arrange => arrange with { FitSize = value }))
        .Flag<UiNode>("active", true, static (node, value) => node.Active = value);

    /// <summary>
    /// "sprite" takes a full path or the short form "atlas/name", because it is read by
    /// SpriteText.Find. "amount" and "start" write Fill and FillStart, not properties of the same
    /// name.
    /// </summary>
    private static readonly ElementKind Image = ElementKind.Of(static (name, parent) => new Picture(name, parent), Box)
        .Text<Picture>("panel", static (picture, value) => picture.Panel = value)
        .With<Picture, Sprite?>("sprite", "", SpriteText.Find, static (picture, value) => picture.Sprite = value)
        .Choice<Picture, FillKind>("fillkind", FillKind.None, static (picture, value) => picture.FillKind = value)
        .Number<Picture>("amount", 1, static (picture, value) => picture.Fill = value)
        .Number<Picture>("start", 0, static (picture, value) => picture.FillStart = value)
        .Flag<Picture>("keepshape", false, static (picture, value) => picture.KeepShape = value)
        .Flag<Picture>("mask", false, static (picture, value) => picture.IsMask = value)
        .Number<Picture>("hitalpha", 0, static (picture, value) => picture.HitAlpha = value)
        .Text<Picture>("hole", static (picture, value) => picture.HoleName = value);

    /// <summary>
    /// Differs from Image only in its panel, which is Theme.Plain both in the factory and as the
    /// default of the attribute. It repeats "panel" through With, which takes a default.
    /// </summary>
    private static readonly ElementKind Panel = ElementKind.Of(static (name, parent) => new Picture(name, parent) { Panel = Theme.Plain }, Image)
        .With<Picture, string>("panel", Theme.Plain, static text => text, static (picture, value) => picture.Panel = value);

    /// <summary>
    /// A backslash followed by n in the layout becomes a line break. "digits" and "weight" compare
    /// with a single word, so anything but "fixed" or "light" gives false without an error. The
    /// default "0 0" of "shadow" has the two numbers that TextWords.Shadow insists on.
    /// </summary>
    private static readonly ElementKind Text = ElementKind.Of(static (name, parent) => new Label(name, parent), Box)
        .Text<Label>("text", static (label, value) => label.Text = value.Replace("\\n", "\n"))
        .Number<Label>("size", 38, static (label, value) => label.FontSize = value)
        .Choice<Label, TextAlign>("align", TextAlign.Center, static (label, value) => label.Align = value)
        .Flag<Label>("wrap", false, static (label, value) => label.Wrap = value)
        .Flag<Label>("verbatim", false, static (label, value) => label.IsVerbatim = value)
        .Flag<Label>("shrink", false, static (label, value) => label.Shrink = value)
        .Number<Label>("maxw", 0, static (label, value) => label.MaxWidth = value)
        .Color<Label>("below", "#00000000", static (label, value) => label.ColorBelow = value)
        .With<Label, TextGradient?>("gradient", "", TextWords.Gradient, static (label, value) => label.Gradient = value)
        .With<Label, (float, Rgba?)>("outline", "0", TextWords.Outline, TextWords.SetOutline)
        .With<Label, (Vector2, Rgba?)>("shadow", "0 0", TextWords.Shadow, TextWords.SetShadow)
        .With<Label, bool>("digits", "own", static text => text == "fixed", static (label, value) => label.FixedDigits = value)
        .With<Label, bool>("weight", "bold", static text => text == "light", static (label, value) => label.Light = value);

    /// <summary>
    /// Repeats "hit" and "focus" because Box has them off by default and a button needs them on.
    /// "off" is stored inverted: true makes Interactable false. "caption" is parsed to an action
    /// that is only stored here, in CaptionStyle.
    /// </summary>
    private static readonly ElementKind Button = ElementKind.Of(static (name, parent) => new Button(name, parent), Image)
        .Flag<Button>("hit", true, static (button, value) => button.Hit = value)
        .Flag<Button>("focus", true, static (button, value) => button.TakesFocus = value)
        .With<Button, Action<Label>>("caption", "", TextWords.Caption, static (button, value) => button.CaptionStyle = value)
        .Text<Button>("text", static (button, value) => button.Text = value)
        .Choice<Button, Key>("shortcut", Key.None, static (button, value) => button.Shortcut = value)
        .Flag<Button>("next", false, static (button, value) => button.IsNextStep = value)
        .Flag<Button>("off", false, static (button, value) => button.Interactable = !value);

    /// <summary>
    /// Repeats neither "hit" nor "focus", since its base Button already has both on.
    /// </summary>
    private static readonly ElementKind Toggle = ElementKind.Of(static (name, parent) => new Toggle(name, parent), Button)
        .Text<Toggle>("group", static (toggle, value) => toggle.Group = value)
        .Flag<Toggle>("on", false, static (toggle, value) => toggle.On = value)
        .Flag<Toggle>("reversed", false, static (toggle, value) => toggle.Reversed = value);

    /// <summary>
    /// "Low|High||" gives two options, as empty entries are dropped. Spaces around the bar are
    /// kept, so "Low | High" gives "Low " and " High". "value" is cut to an integer.
    /// </summary>
    private static readonly ElementKind DropDown = ElementKind.Of(static (name, parent) => new DropDown(name, parent), Button)
        .Text<DropDown>("list", static (down, value) => down.ListPanel = value)
        .With<DropDown, string[]>("options", "", static text => text.Split('|', StringSplitOptions.RemoveEmptyEntries), static (down, value) => down.Options = value)
        .Number<DropDown>("value", 0, static (down, value) => down.Value = (int)value);

    /// <summary>
    /// Its base is Image, not Button, so "hit" and "focus" have to be switched on here again.
    /// </summary>
    private static readonly ElementKind Slider = ElementKind.Of(static (name, parent) => new Slider(name, parent), Image)
        .Flag<Slider>("hit", true, static (slider, value) => slider.Hit = value)
        .Flag<Slider>("focus", true, static (slider, value) => slider.TakesFocus = value)
        .Number<Slider>("min", 0, static (slider, value) => slider.Min = value)
        .Number<Slider>("max", 1, static (slider, value) => slider.Max = value)
        .Number<Slider>("value", 0, static (slider, value) => slider.Value = value);

    /// <summary>
    /// Only shows a value, so it keeps the defaults of Box for "hit" and "focus", which are false.
    /// </summary>
    private static readonly ElementKind Progress = ElementKind.Of(static (name, parent) => new Gauge(name, parent), Image)
        .Number<Gauge>("max", 1, static (gauge, value) => gauge.Max = value)
        .Number<Gauge>("value", 0, static (gauge, value) => gauge.Value = value);

    /// <summary>
    /// Column sets the flow of the content in the factory, so it is in place before a setter can
    /// run. Axis checks the word before ArrangeWords.SetAxis gets it.
    /// </summary>
    private static readonly ElementKind Scroll = ElementKind.Of(static (name, parent) => Column(new ScrollBox(name, parent)), Box)
        .With<ScrollBox, string>("axis", "y", Axis, ArrangeWords.SetAxis);

    /// <summary>
    /// Unlike a button, it runs the parsed caption action at once on field.Caption. "size" writes
    /// FontSize of that same label, so a caption style that also has a size competes with it, and
    /// the one applied last wins.
    /// </summary>
    private static readonly ElementKind Input = ElementKind.Of(static (name, parent) => new TextField(name, parent), Image)
        .Flag<TextField>("hit", true, static (field, value) => field.Hit = value)
        .Flag<TextField>("focus", true, static (field, value) => field.TakesFocus = value)
        .With<TextField, Action<Label>>("caption", "", TextWords.Caption, static (field, value) => value(field.Caption))
        .Number<TextField>("size", 38, static (field, value) => field.Caption.FontSize = value)
        .Flag<TextField>("lines", false, static (field, value) => field.HasLines = value)
        .Number<TextField>("max", 0, static (field, value) => field.MaxLength = (int)value)
        .Text<TextField>("hint", static (field, value) => field.Hint = value)
        .Text<TextField>("text", static (field, value) => field.Text = value);

    /// <summary>
    /// An empty "src" passes null to Show, without looking up an asset.
    /// </summary>
    private static readonly ElementKind Model = ElementKind.Of(static (name, parent) => new ModelBox(name, parent), Box)
        .Vector<ModelBox>("pose", "0 180 0", static (box, value) => box.Pose = value)
        .Number<ModelBox>("spin", 0, static (box, value) => box.Spin = value)
        .With<ModelBox, Template?>("src", "", static path => path.Length == 0 ? null : Assets.Now<Template>(path), static (box, value) => box.Show(value));

    /// <summary>
    /// "ui", "box" and "template" share one kind, so a change to Box affects all three. "list"
    /// takes its attributes from Scroll, whose setter needs a ScrollBox; RowList is one, as the
    /// constraint of Column demands.
    /// </summary>
    public static Dictionary<string, ElementKind> All { get; } = new()
    {
        ["ui"] = Box,
        ["box"] = Box,
        ["template"] = Box,
        ["panel"] = Panel,
        ["image"] = Image,
        ["text"] = Text,
        ["button"] = Button,
        ["toggle"] = Toggle,
        ["dropdown"] = DropDown,
        ["slider"] = Slider,
        ["progress"] = Progress,
        ["scroll"] = Scroll,
        ["list"] = ElementKind.Of(static (name, parent) => Column(new RowList(name, parent)), Scroll),
        ["input"] = Input,
        ["model"] = Model,
    };

    /// <summary>
    /// Returns the box that it was given, typed as T, so that a factory can wrap its constructor
    /// call in a single expression.
    /// </summary>
    private static T Column<T>(T box) where T : ScrollBox
    {
        box.Content.Arrange = new Arrange(Flow.Column);
        return box;
    }

    // A single number is the angle about z.
    private static Vector3 Turn(string text)
    {
        var numbers = AttributeText.Numbers(text, 1, 3);
        // "45" gives (0, 0, 45), a turn within the plane of the UI; "10 20 30" is taken as x, y
        // and z.
        return numbers.Length == 1 ? new Vector3(0, 0, numbers[0]) : new Vector3(numbers);
    }

    // Parses "UIPopup 30".
    private static UiSort? Sort(string text)
    {
        // The pattern needs at least one word. Without any, the result is null, which stands for
        // no sorting of its own.
        if (AttributeText.Words(text) is not [var layer, .. var order])
            return null;
        // "UIPopup 30" gives layer "UIPopup" and order 30; "UIPopup" alone gives order 0. Words
        // after the second are not read.
        return new UiSort(AttributeText.Choice<UiLayer>(layer), order.Length > 0 ? (int)AttributeText.Number(order[0]) : 0);
    }

    /// <summary>
    /// Only checks the text and returns it unchanged, so that a wrong axis such as "yx" fails while
    /// the layout is read.
    /// </summary>
    private static string Axis(string text) => text is "x" or "y" or "xy" or "-x" or "-y" ? text : throw new FormatException($"'{text}' is none of x, y, xy, -x, -y.");
}
