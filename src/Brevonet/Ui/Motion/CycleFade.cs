using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Fades an element in and out repeatedly. Written in layouts as <c>&lt;cyclefade/&gt;</c> inside it.</summary>
public sealed class CycleFade : Component
{
    public UiNode? cycleImg { get; init; } // null: the element itself

    protected override void OnAdded() => (cycleImg ?? Node as UiNode)?.Fade(1, 1).Repeat(-1, Loop.Swing);
}
