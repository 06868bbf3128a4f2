using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>A helper below the board: how many there are, a plus when there are none, or the level that brings it.</summary>
internal sealed class PropButton
{
    private readonly PropType _prop;
    private readonly Button _button;
    private readonly Button _add;
    private readonly Button _lock;
    private readonly Label _lockText;
    private readonly UiNode _badge;
    private readonly Label _count;
    private readonly UiNode[] _endlessMarks;
    private readonly Label _endlessText;
    private bool _isInUse;

    /// <param name="name">Part of the names of its elements, <paramref name="endless"/> of those for a time of endless use.</param>
    public PropButton(GamePlayUI window, PropType prop, string name, string endless, Action use)
    {
        _prop = prop;
        _button = window.Get<Button>($"Btn{name}");
        _add = window.Get<Button>($"BtnAdd{name}");
        _lock = window.Get<Button>($"Lock{name}");
        _lockText = window.Get<Label>($"Lock{name}LVL");
        _badge = window.Get($"{name}Bg");
        _count = window.Get<Label>($"Txt{name}Count");
        _endlessMarks = [window.Get($"Infinite{endless}Icon"), window.Get($"Infinite{endless}Bg")];
        _endlessText = window.Get<Label>($"Infinite{endless}Txt");

        _button.AddClick(use);
        _add.AddClick(Buy);
        _lock.AddClick(TellLevel);
    }

    public UiNode Place => _button;

    /// <summary>1 in an upright view.</summary>
    public float Scale => _button.Parent!.LocalScale.X;

    public bool IsLocked { get; private set; }

    /// <summary>In a time of endless use, one in each attempt costs nothing.</summary>
    public bool IsFree { get; private set; }

    private bool IsThere => IsFree || Player.GetPropCount(_prop) > 0;

    private static TimeModel Times => Models.Get<TimeModel>();

    /// <summary>Another attempt.</summary>
    public void Begin()
    {
        IsFree = Times.IsPropInfinite(_prop);
        _endlessText.Text = Times.GetPropTime((int)_prop);
        Refresh();
    }

    /// <summary>Uses one, or offers some when there are none.</summary>
    /// <returns>False when nothing is being played.</returns>
    public bool Use(Action act)
    {
        if (GameControl.I.GameState != GameState.Gaming)
            return false;
        if (!IsThere)
        {
            Buy();
            return true;
        }
        _isInUse = true;
        act();
        _isInUse = false;
        return true;
    }

    /// <summary>
    /// A prop has acted without being paid for. The free use ends here and not at the tap, since a prop that finds nothing to do is not used up.
    /// </summary>
    public void OnFreeUse(PropType prop)
    {
        // Cubes on the board also set props off for free.
        if (!_isInUse || prop != _prop)
            return;
        IsFree = false;
        Refresh();
    }

    public void Refresh()
    {
        IsLocked = !Unlocking.IsOpen(_prop) || Player.CurLevel == 1 && _prop != PropType.NOTICE;
        _button.Active = !IsLocked;
        _lock.Active = IsLocked;
        _lockText.Text = $"LVL.{Unlocking.LevelOf(_prop)}";

        var count = Player.GetPropCount(_prop);
        _count.Text = count > 0 ? $"{count}" : "";
        _badge.Active = count > 0 && !IsFree;
        _add.Active = !IsThere && !IsLocked;
        foreach (var mark in _endlessMarks)
            mark.Active = IsFree;
    }

    /// <summary>The level waits until the player has come back from it.</summary>
    private void Buy()
    {
        GameControl.I.Pause(nameof(GamePlayUI));
        BuyPropUI.Open(_prop, inLevel: true, left: () => GameControl.I.Resume(nameof(GamePlayUI)));
    }

    private void TellLevel() => Toast.Instance.Refuse(Texts.Get("Play.Locked").Replace("XX", $"{Unlocking.LevelOf(_prop)}"));
}
