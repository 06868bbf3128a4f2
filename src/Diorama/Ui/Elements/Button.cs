using Diorama.Inputs;
using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A button. Raised panels move down when pressed, anything else shrinks slightly.</summary>
public class Button : Picture
{
    internal static readonly string[] PressPages = ["up", "down", "off"];

    private readonly PressMotion _motion = new();
    private Label? _caption;
    private StateSet? _press;
    private bool _interactable = true;
    private bool _isTouched;
    private PanelLook? _pressedLook;
    private float _pressedShare;

    public Button(string name = "", Node? parent = null) : base(name, parent) => Hit = TakesFocus = true;

    // After Clicked of every button, for example for click sounds.
    public static event Action<Button>? AnyClicked { add => Session.Current.Ui.ButtonClicked += value; remove => Session.Current.Ui.ButtonClicked -= value; }

    public bool Interactable // if not, the button is grey and ignores taps, but still blocks them
    {
        get => _interactable;
        set
        {
            _interactable = value;
            ShowPress();
        }
    }

    public Key Shortcut { get; set; } // works like a tap while the button can be tapped
    public bool IsNextStep { get; set; } // Enter and Space press this button if nothing has the focus

    public string Text // in the text style of the button's style
    {
        get => _caption.OrNull()?.Text ?? "";
        set
        {
            if (_caption.OrNull() == null && string.IsNullOrEmpty(value))
                return;
            Caption.Text = value;
        }
    }

    internal override PanelLook? PanelNow
    {
        get
        {
            var look = base.PanelNow;
            if (!_interactable)
                return look?.Off ?? look;
            if (look == null || _motion.Share == 0)
                return look;
            if (_pressedLook == null || _pressedShare != _motion.Share)
                _pressedLook = look.Pressed(_pressedShare = _motion.Share);
            return _pressedLook;
        }
    }

    // Panels have their own disabled look. Everything else is drawn in grey.
    internal override Look LookNow =>
        !_interactable && base.PanelNow?.Off == null ? Look.Grey : Look == Look.Plain && _interactable && Tree?.Hovered == this ? Look.Lit : Look;

    internal override bool IsOn => _interactable;

    internal override float Sink => (base.PanelNow?.Travel ?? 0) * _motion.Share;

    internal override float Squeeze => base.PanelNow is { Travel: > 0 } ? 1 : 1 - 0.06f * _motion.Share;

    internal StateSet Press => _press ??= new StateSet("Press", PressPages) { Index = PressPage }; // for child elements: up, down or off
    internal Action<Label>? CaptionStyle { get; set; } // applied when the caption is created

    internal virtual StateSet? StateFor(string name) => name == "Press" ? Press : null;

    internal Label Caption => _caption.OrNull() ?? (_caption = MakeCaption());

    internal override void OnPressed(PointerEvent pointer)
    {
        _isTouched = true;
        Hold(true);
        base.OnPressed(pointer);
    }

    internal override void OnReleased(PointerEvent pointer)
    {
        _isTouched = false;
        Hold(false);
        base.OnReleased(pointer);
    }

    // Shows whether a release would click: the button goes up when the finger leaves it, and down when it returns.
    internal override void OnExited(PointerEvent pointer)
    {
        Hold(false);
        base.OnExited(pointer);
    }

    internal override void OnEntered(PointerEvent pointer)
    {
        Hold(_isTouched);
        base.OnEntered(pointer);
    }

    internal override void OnHeld(bool on) => Hold(on);

    internal override bool Animate(float seconds) => _motion.Advance(seconds);

    private protected override void OnClick()
    {
        if (!_interactable)
            return;
        base.OnClick();
        Guard.Raise(Session.Current.Ui.ButtonClicked, this);
    }

    private int PressPage => !_interactable ? 2 : _motion.IsDown ? 1 : 0;

    private void Hold(bool on)
    {
        _motion.Begin(on && _interactable);
        _pressedLook = null;
        ShowPress();
        Tree?.Animate(this);
    }

    private void ShowPress()
    {
        if (_press != null)
            _press.Index = PressPage;
    }

    private Label MakeCaption()
    {
        var label = new Label("Text", this) { Wrap = true, Shrink = true };
        label.Stretch(new Sides(24, 4, 24, 4));
        CaptionStyle?.Invoke(label);
        return label;
    }
}
