using Brevonet;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>On the ring of a box that is about to open: everything else at home lies in the dark until the box's window comes.</summary>
internal sealed class BoxLight(UiNode veil) : Component
{
    private const float FadeTime = 0.2f;
    private const float Grown = 1.18f;

    /// <summary>Before the mask of home.</summary>
    private static readonly UiSort InFront = new(UiLayer.UIMain, 7);

    private UiNode? _light;

    private UiNode Ring => (UiNode)Node;

    /// <summary>All that was missing has arrived.</summary>
    public void Shine()
    {
        if (!IsAlive)
            return;
        _light = (UiNode)Assets.Now<Template>("ui/parts/boxlight")!.Create(Ring);
        _light.Index = 0;
        _light.Scale(0, FadeTime).From();
        Ring.Scale(Grown, FadeTime).With(Ease.OutBack);
    }

    protected override void OnAdded()
    {
        (Ring.Sort, Ring.Touchable) = (InFront, false);
        veil.Fade(1, FadeTime);
    }

    protected override void OnFrame(float delta)
    {
        if (!ViewQueneManager.Instance.IsShowing && veil.IsActiveInTree)
            return;
        // The window brings a veil of its own.
        veil.Fade(0, FadeTime);
        Ring.Scale(1, FadeTime);
        (Ring.Sort, Ring.Touchable) = (null, true);
        _light?.Destroy();
        Remove();
    }
}
