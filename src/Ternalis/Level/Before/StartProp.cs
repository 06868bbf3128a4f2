/*
 * Controls one helper's slot: whether it is locked, chosen, counted, endless or used up. The
 * choice and the "known" flag live in GameControl and Player, so they outlast the window. Taps are
 * reported through Toggled and Lacking, to which StartProps connects the explanation and the shop.
 * After a change to the count or the choice from outside, Refresh has to be called to update the
 * slot.
 */
using System.Numerics;
using Brevonet;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

// A helper that can be chosen before the level.
internal sealed class StartProp
{
    private static readonly Vector3 FlightStart = new(0, 700, 0); // start of a new helper's flight, above the window

    private readonly Button _slot;
    private readonly UiNode _icon;
    private readonly UiNode _mark;
    private readonly UiNode _badge;
    private readonly Label _count;
    private readonly UiNode _add;
    private readonly UiNode _lock;
    private readonly UiNode[] _endlessMarks;

    /// <summary>
    /// The number and the name select the nodes: 1 and "Magnet" give "prop_1_icon" and
    /// "InfiniteMagnetIcon". The window must contain nodes with these names.
    /// </summary>
    public StartProp(BaseUI window, PropType prop, int number, string name)
    {
        Prop = prop;
        _slot = window.Get<Button>($"prop_{number}");
        _icon = window.Get($"prop_{number}_icon");
        _mark = window.Get($"prop_{number}_select");
        _badge = window.Get($"prop_{number}_num");
        _count = window.Get<Label>($"prop_{number}_Text");
        _add = window.Get($"prop_{number}_Add");
        _lock = window.Get($"prop_lock_{number}");
        _endlessMarks = [window.Get($"Infinite{name}Icon"), window.Get($"Infinite{name}Bg")];
        window.Get<Label>($"LevelText_{number}").Text = $"{(window is FreeMagnetUI ? "LVL" : Texts.Get("Level"))}.{Unlocking.LevelOf(prop)}";
        window.Get<Label>($"Infinite{name}Txt").Text = Models.Get<TimeModel>().GetPropTime((int)prop);
        Tip = window.Get($"Tips{name}");
        Light = window.Get($"Reverse_{number}");

        // The mark and the badge react like the slot itself, so a tap on either also toggles the
        // helper.
        foreach (var part in new[] { _slot, _mark, _badge })
            part.AddClick(Toggle);
        _add.AddClick(() => Lacking?.Invoke(this));
    }

    public event Action<StartProp>? Lacking;

    public event Action? Toggled;

    public PropType Prop { get; }
    public UiNode Slot => _slot;
    public UiNode Tip { get; } // the explanation on first use
    public UiNode Light { get; }
    public int Count => Player.GetPropCount(Prop);

    /// <summary>
    /// Any prop except Thunder uses the clock's flag, here and in IsKnown. A third helper would
    /// need its own case in both.
    /// </summary>
    public bool IsChosen
    {
        get => Prop == PropType.Thunder ? GameControl.I.IsUseGameStarThunder : Player.USE_CLOCK;
        set
        {
            if (Prop == PropType.Thunder)
                GameControl.I.IsUseGameStarThunder = value;
            else
                Player.USE_CLOCK = value;
        }
    }

    public bool IsKnown
    {
        get => Prop == PropType.Thunder ? Player.MagnetTipBool : Player.ClockTipBool;
        set
        {
            if (Prop == PropType.Thunder)
                Player.MagnetTipBool = value;
            else
                Player.ClockTipBool = value;
        }
    }

    private bool IsEndless => Models.Get<TimeModel>().IsPropInfinite(Prop);

    public void Refresh()
    {
        // Receive also calls this when its flight ends, and the window may be gone by then.
        if (!_slot.IsAlive)
            return;
        var isOpen = Unlocking.IsOpen(Prop);
        var isEndless = isOpen && IsEndless;
        // An endless helper is always selected, and the choice is stored so that it also counts
        // outside this window.
        if (isEndless)
            IsChosen = true;
        // A stored choice can outlast the stock. With a count of 0 and no endless time, the slot
        // shows the add button instead of the mark.
        var isTaken = IsChosen && (isEndless || Count > 0);

        _slot.Active = isOpen;
        _lock.Active = !isOpen;
        _mark.Active = isTaken;
        _badge.Active = !isTaken && Count > 0;
        _count.Text = $"{Count}";
        _add.Active = !isEndless && Count <= 0;
        foreach (var mark in _endlessMarks)
            mark.Active = isEndless;
    }

    public void Toggle()
    {
        // Raised before the checks, so the explanation moves on even if this tap changes no
        // choice.
        Toggled?.Invoke();
        if (IsEndless)
            return;
        if (Count <= 0)
        {
            Lacking?.Invoke(this);
            return;
        }
        IsChosen = !IsChosen;
        Refresh();
    }

    /// <summary>
    /// Expects the new helpers to be in Count already. With a Count of 5 and 2 arriving, the text
    /// starts at 3 and goes to 4 and 5 as they land. Refresh then shows the real state again.
    /// </summary>
    public void Receive(int count, string path)
    {
        var shown = Math.Max(0, Count - count);
        _count.Text = $"{shown}";
        _badge.Active = !_mark.Active && shown > 0;
        _add.Active = false;
        GameControl.I.PlayStarEffect(path, count, null, _icon.ToWorld(FlightStart), _icon.Middle, onEach: Arrive, onLast: Refresh, sound: true);

        void Arrive()
        {
            if (!_icon.IsAlive)
                return;
            _icon.Pop();
            _count.Text = $"{++shown}";
        }
    }
}
