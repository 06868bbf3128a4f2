using Diorama.Scenes;

namespace Diorama.Ui;

/// <summary>A button that stays on or off. In a group, only one toggle is on. A child named "Knob" slides between the ends.</summary>
public class Toggle : Button
{
    internal static readonly string[] OnPages = ["no", "yes"];

    private const float SlideTime = 0.12f;

    private StateSet? _state;
    private float _slide;
    private bool _on;

    public Toggle(string name = "", Node? parent = null) : base(name, parent) { }

    // In a group, the new toggle is already on when the old one reports that it is off.
    public event Action<Toggle, bool>? Changed;

    public bool On
    {
        get => _on;
        set
        {
            if (value == _on)
                return;
            var former = value && Group.Length > 0 ? FindLit() : null;
            Set(value);
            former?.Report(false);
            Report(value);
        }
    }

    public string Group { get; set; } = ""; // in each layout, only one toggle per group is on, and tapping it does nothing
    public bool Reversed { get; set; } // for toggles like "muted" that are labelled "sound"
    internal StateSet OnState => _state ??= new StateSet("On", OnPages) { Index = _on ? 1 : 0 }; // for child elements: no or yes

    internal override StateSet? StateFor(string name) => name == "On" ? OnState : base.StateFor(name);

    internal override void OnBuilt()
    {
        base.OnBuilt();
        _slide = _on ? 1 : 0;
        Slide();
    }

    internal override bool Animate(float seconds)
    {
        var end = _on ? 1 : 0;
        _slide = Math.Clamp(_slide + (_on ? seconds : -seconds) / SlideTime, 0, 1);
        Slide();
        return base.Animate(seconds) | _slide != end;
    }

    // Raises Changed like any other change of On.
    private protected override void OnClick()
    {
        if (Interactable && (Group.Length == 0 || !_on))
            On = !_on;
        base.OnClick();
    }

    private Toggle? FindLit()
    {
        Node root = this;
        while (root.Parent is { } parent && parent is not LayerRoot && SameLayout(parent))
            root = parent;
        var lit = root.All<Toggle>(true).FirstOrDefault(other => other != this && other._on && other.Group == Group && SameLayout(other));
        lit?.Set(false);
        return lit;
    }

    private bool SameLayout(Node other) => other.Scope == Scope;

    private void Set(bool on)
    {
        _on = on;
        if (_state != null)
            _state.Index = on ? 1 : 0;
        Tree?.Animate(this);
    }

    private void Slide()
    {
        if (Child("Knob") is UiNode knob)
            ShareBar.Slide(knob, Reversed ? 1 - _slide : _slide);
    }

    private void Report(bool on) => Guard.Raise(Changed, this, on);
}
