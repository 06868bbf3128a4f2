using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Lets an element glow up to full strength and back, again and again. Layouts write <c>&lt;cyclefade/&gt;</c> inside it.</summary>
public sealed class CycleFade : Component
{
    /// <summary>Null: the element itself.</summary>
    public UiNode? cycleImg { get; init; }

    protected override void OnAdded() => (cycleImg ?? Node as UiNode)?.Fade(1, 1).Repeat(-1, Loop.Swing);
}
