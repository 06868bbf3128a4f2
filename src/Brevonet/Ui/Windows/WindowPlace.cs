using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>
/// A window's place on its layer, held from the moment it is asked for. It takes the taps that the window doesn't take yet or no longer.
/// The window's veil lies behind the window, where it fades while the window grows and shrinks.
/// </summary>
internal sealed class WindowPlace : UiNode
{
    private const string VeilTag = "veil";
    private const float VeilTime = 0.2f;

    /// <summary>Leaves room for effects between two windows.</summary>
    private const int OrderStep = 3;
    private const int FirstOrder = 10;

    private readonly bool _covers;
    private UiNode? _window;
    private UiNode? _veil;

    public WindowPlace(string name, EUINode layer, int order) : base(name, UiRoot.Of((UiLayer)layer))
    {
        Stretch();
        _covers = layer is not (EUINode.UIMain or EUINode.UITip or EUINode.UIMessage);
        Hit = _covers;
        if (order > 0)
            Sort = new UiSort((UiLayer)layer, FirstOrder + (order - 1) * OrderStep);
    }

    /// <summary>The window is not seen yet.</summary>
    public UiNode Build(Template template) => _window = (UiNode)template.Create(this, active: false);

    /// <summary>From now on the window takes its taps itself.</summary>
    public void MakeWay()
    {
        Hit = false;
        _veil = _window!.Children.OfType<UiNode>().FirstOrDefault(child => child.Tag == VeilTag);
        _veil?.SetParent(this);
        _window.Index = 1;
    }

    public Task Animate(EUIAnim animation)
    {
        if (animation is EUIAnim.FadeIn or EUIAnim.FadeOut)
            return UIModule.UIAnim(this, animation);

        if (animation == EUIAnim.ScaleIn)
            _veil?.Fade(0, VeilTime).From().With(Ease.Linear);
        else if (animation == EUIAnim.ScaleOut)
            _veil?.Fade(0, VeilTime).With(Ease.Linear);
        return UIModule.UIAnim(_window, animation);
    }

    /// <summary>From now on nothing in the window can be tapped, and neither can what lies behind it.</summary>
    public void Shut()
    {
        Hit = _covers || _veil is not null;
        foreach (var child in Children.OfType<UiNode>())
            child.Touchable = false;
    }
}
