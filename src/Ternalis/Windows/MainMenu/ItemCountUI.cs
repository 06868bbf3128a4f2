/*
 * Copies a template node for each text, lets the copy rise and destroys it at the end.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MainMenu;

/// <summary>Texts like "+20" that rise where a reward begins to fly.</summary>
public sealed class ItemCountUI : BaseUI
{
    private const float Rise = 2.1f;
    private const float Time = 1.3f;

    /// <summary>
    /// Texts that came before the window was bound, when there was no template to copy;
    /// OnInitialized shows them.
    /// </summary>
    private readonly List<(string Text, Vector3 Point)> _waiting = [];
    private UiNode _template = null!;

    public ItemCountUI() => UINode = EUINode.UIMessage;

    public override void InitializeComponent() => _template = Get("Count");

    public override void OnInitialized()
    {
        foreach (var (text, point) in _waiting)
            AddCount(text, point);
    }

    public void AddCount(string text, Vector3 point)
    {
        if (!IsBound)
        {
            _waiting.Add((text, point));
            return;
        }

        var label = (UiNode)_template.Duplicate(sceneObject);
        label.First<Label>()!.Text = text;
        label.Position = point;
        // Runs on real time. The copy destroys itself at the top, so several texts can rise at
        // once, each on its own.
        label.Move(point + new Vector3(0, Rise, 0), Time).On(TimeKind.Real).Then(label.Destroy);
    }
}
