using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

/// <summary>A helper's button below the board, with its count, a plus if there are none, or the level that unlocks it.</summary>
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

    /// <param name="name">Part of the element names. <paramref name="endless"/> is part of those for free use.</param>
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

    /// <summary>1 in a portrait window.</summary>
    public float Scale => _button.Parent!.LocalScale.X;

    public bool IsLocked { get; private set; }

    /// <summary>While the helper is free to use, the first use in each attempt costs nothing.</summary>
    public bool IsFree { get; private set; }

    private bool IsThere => IsFree || Player.GetPropCount(_prop) > 0;

    private static TimeModel Times => Models.Get<TimeModel>();

    public void Begin()
    {
        IsFree = Times.IsPropInfinite(_prop);
        _endlessText.Text = Times.GetPropTime((int)_prop);
        Refresh();
    }

    /// <summary>Uses the helper, or offers some if there are none.</summary>
    /// <returns>False if no level is being played.</returns>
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

    /// <summary>Ends the free use when the prop has actually worked. Not done on the tap, because a prop without any effect isn't used up.</summary>
    public void OnFreeUse(PropType prop)
    {
        // Cubes on the board also trigger props for free.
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

    // Pauses the level until the player returns.
    private void Buy()
    {
        GameControl.I.Pause(nameof(GamePlayUI));
        BuyPropUI.Open(_prop, inLevel: true, left: () => GameControl.I.Resume(nameof(GamePlayUI)));
    }

    private void TellLevel() => Toast.Instance.Refuse(Texts.Get("Play.Locked").Replace("XX", $"{Unlocking.LevelOf(_prop)}"));
}
