using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Points a hand at an element and blocks taps everywhere else.</summary>
public sealed class NewTipItemController : Component
{
    // Enlarges the hole in the mask and the button, because they are drawn much smaller than the element appears.
    private const float Growth = 9;

    public UiNode? parentRect { get; init; }

    public required UiNode maskRect { get; init; }

    public required UiNode itemRect { get; init; }

    public required UiNode handRect { get; init; }

    public required Button eventButton { get; init; }

    public Action? callBack { get; set; }

    public void OnInit(Action? callback)
    {
        handRect.Position = itemRect.Position;
        maskRect.LocalScale *= Growth;
        eventButton.LocalScale *= Growth;
        callBack += callback;
        eventButton.Clicked += Close;
    }

    // For guides that lead from one place to another. This one has only one place, so nothing happens.
    public void Init(UiNode from, UiNode to, Action? callback) { }

    private void Close()
    {
        eventButton.Clicked -= Close;
        callBack?.Invoke();
        Node.Active = false;
        itemRect.Active = false;
    }
}
