/*
 * Builds the panel with the row of slots, in three looks of which one is active. The looks and the
 * slots are separate children of the panel's node, so switching or shaking a look leaves the slots
 * in place. Show and Shake work on the looks created when the component is added.
 */
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

public sealed class SlotPanel : Component
{
    private const int SlotCount = 7;
    private const float Step = 3.55f;
    private const float SlotHeight = 0.5f; // of the slots' floor above the bottom of the panel
    private const float ShakeTime = 0.1f;
    private const float PlateHeight = 1, PlateDepth = 4.2f;

    private readonly Dictionary<PanelLook, Node> _looks = [];

    public IReadOnlyList<Node> Slots { get; private set; } = [];
    public Vector3 UpperEdge => Node.Position + new Vector3(0, PlateHeight, PlateDepth / 2);
    public PanelLook Look { get; private set; }

    public void Show(PanelLook look)
    {
        Look = look;
        foreach (var (other, node) in _looks)
            node.Active = other == look;
    }

    public void Shake(float strength) // without the toys in the slots
    {
        foreach (var look in _looks.Values)
            look.ShakePlace(ShakeTime, strength, 10, 180);
    }

    protected override void OnAdded()
    {
        AddLook(PanelLook.Normal, "panelNormal", "slots", new Rgba(1, 1, 1));
        AddLook(PanelLook.Hard, "panelHard", "slots", Rgba.Hex("#FFC7C0"));
        // Toys are smaller on this panel.
        AddLook(PanelLook.Background, "panelbg_1", "cups", Rgba.Hex("#FFE2A0"));
        // Centred on the panel: slot 0 lies at (0 - 3) * 3.55 = -10.65, slot 3 at 0 and slot 6 at
        // 10.65.
        Slots = [.. Enumerable.Range(0, SlotCount).Select(slot =>
            new Node($"slot_{slot + 1}", Node) { LocalPosition = new Vector3((slot - (SlotCount - 1) / 2f) * Step, SlotHeight, 0) })];
        // Needed because new looks aren't hidden when they are created. It also replaces a look
        // chosen before this point.
        Show(PanelLook.Normal);
    }

    private void AddLook(PanelLook look, string name, string model, Rgba tint)
    {
        _looks[look] = new Node(name, Node);
        _looks[look].Add(new Figure { Model = Assets.Now<Model>($"models/board/{model}"), Tint = tint });
    }
}
