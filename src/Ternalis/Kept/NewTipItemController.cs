using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

/// <summary>Points a hand at one element and lets the player tap nothing else.</summary>
public sealed class NewTipItemController : Component
{
    /// <summary>The hole in the mask and the button grow with the element, which is drawn so much smaller than it is seen.</summary>
    private const float Growth = 9;

    public UiNode? parentRect { get; init; }

    public required UiNode maskRect { get; init; }

    public required UiNode itemRect { get; init; }

    public required UiNode handRect { get; init; }

    public required Button eventButton { get; init; }

    /// <summary>Runs when the player has tapped.</summary>
    public Action? callBack { get; set; }

    public void OnInit(Action? callback)
    {
        handRect.Position = itemRect.Position;
        maskRect.LocalScale *= Growth;
        eventButton.LocalScale *= Growth;
        callBack += callback;
        eventButton.Clicked += Close;
    }

    /// <summary>For guides between two places. This one has only one, and does nothing.</summary>
    public void Init(UiNode from, UiNode to, Action? callback) { }

    private void Close()
    {
        eventButton.Clicked -= Close;
        callBack?.Invoke();
        Node.Active = false;
        itemRect.Active = false;
    }
}
