using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>The plate with the seven slots, in one of its looks.</summary>
public sealed class SlotPanel : Component
{
    private const int SlotCount = 7;
    private const float Step = 3.55f;

    /// <summary>From the plate's underside to the floor of its slots.</summary>
    private const float SlotHeight = 0.5f;

    private const float ShakeTime = 0.1f;
    private const float PlateHeight = 1, PlateDepth = 4.2f;

    private readonly Dictionary<PanelLook, Node> _looks = [];

    /// <summary>The middles of the slots, from left to right.</summary>
    public IReadOnlyList<Node> Slots { get; private set; } = [];

    /// <summary>The middle of the far edge.</summary>
    public Vector3 UpperEdge => Node.Position + new Vector3(0, PlateHeight, PlateDepth / 2);

    public PanelLook Look { get; private set; }

    public void Show(PanelLook look)
    {
        Look = look;
        foreach (var (other, node) in _looks)
            node.Active = other == look;
    }

    /// <summary>Only the plate trembles: what lies in the slots keeps its place.</summary>
    public void Shake(float strength)
    {
        foreach (var look in _looks.Values)
            look.ShakePlace(ShakeTime, strength, 10, 180);
    }

    protected override void OnAdded()
    {
        AddLook(PanelLook.Normal, "panelNormal", "slots", new Rgba(1, 1, 1));
        AddLook(PanelLook.Hard, "panelHard", "slots", Rgba.Hex("#FFC7C0"));
        // On this plate objects are shown smaller.
        AddLook(PanelLook.Background, "panelbg_1", "cups", Rgba.Hex("#FFE2A0"));
        Slots = [.. Enumerable.Range(0, SlotCount).Select(slot =>
            new Node($"slot_{slot + 1}", Node) { LocalPosition = new Vector3((slot - (SlotCount - 1) / 2f) * Step, SlotHeight, 0) })];
        Show(PanelLook.Normal);
    }

    private void AddLook(PanelLook look, string name, string model, Rgba tint)
    {
        _looks[look] = new Node(name, Node);
        _looks[look].Add(new Figure { Model = Assets.Now<Model>($"models/board/{model}"), Tint = tint });
    }
}
