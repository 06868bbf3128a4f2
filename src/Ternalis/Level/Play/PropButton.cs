/*
 * Handles one prop's button with its count, lock, buy button and marks for free use. Begin reads
 * for each attempt whether the prop is free, Refresh derives what is visible, and Use either acts
 * or opens the purchase. A free use is spent only when OnFreeUse is called while the action of Use
 * is still running.
 */
using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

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
    /// <summary>
    /// True only while act runs inside Use. OnFreeUse relies on it to tell this button's use from a
    /// cube's, so the message has to arrive before act returns.
    /// </summary>
    private bool _isInUse;

    /// <summary>
    /// Two names are needed because the layout isn't uniform: the fan's button uses "Reform", but
    /// its endless marks use "Fan".
    /// </summary>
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
    public float Scale => _button.Parent!.LocalScale.X; // 1 in a portrait window
    /// <summary>
    /// The result of the last Refresh, and false before the first one.
    /// </summary>
    public bool IsLocked { get; private set; }

    // While the helper is free to use, the first use in each attempt costs nothing.
    public bool IsFree { get; private set; }

    /// <summary>
    /// A free use counts as a prop in stock, so the button works even with a count of 0.
    /// </summary>
    private bool IsThere => IsFree || Player.GetPropCount(_prop) > 0;

    private static TimeModel Times => Models.Get<TimeModel>();

    public void Begin()
    {
        // Read again for each attempt, which brings back a free use spent in the last one.
        IsFree = Times.IsPropInfinite(_prop);
        _endlessText.Text = Times.GetPropTime((int)_prop);
        Refresh();
    }

    public bool Use(Action act) // false if no level is being played
    {
        if (GameControl.I.GameState != GameState.Gaming)
            return false;
        if (!IsThere)
        {
            // Opening the purchase also returns true, so the caller treats it like a use and lets
            // the tips rest.
            Buy();
            return true;
        }
        _isInUse = true;
        act();
        _isInUse = false;
        return true;
    }

    // Not done on the tap, because a prop without any effect isn't used up.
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
        // In level 1 only the hint can be open; the other props are locked there even if they have
        // been unlocked.
        IsLocked = !Unlocking.IsOpen(_prop) || Player.CurLevel == 1 && _prop != PropType.NOTICE;
        _button.Active = !IsLocked;
        _lock.Active = IsLocked;
        _lockText.Text = $"LVL.{Unlocking.LevelOf(_prop)}";

        var count = Player.GetPropCount(_prop);
        _count.Text = count > 0 ? $"{count}" : "";
        _badge.Active = count > 0 && !IsFree;
        // With a count of 0 and a free use, badge and buy button are both hidden and only the
        // endless marks show. Once the free use is spent, the buy button appears.
        _add.Active = !IsThere && !IsLocked;
        foreach (var mark in _endlessMarks)
            mark.Active = IsFree;
    }

    // Pauses the level until the player returns.
    private void Buy()
    {
        // Resume gets the same name as Pause, so the two belong together and must change together.
        GameControl.I.Pause(nameof(GamePlayUI));
        BuyPropUI.Open(_prop, inLevel: true, left: () => GameControl.I.Resume(nameof(GamePlayUI)));
    }

    private void TellLevel() => Toast.Instance.Refuse(Texts.Get("Play.Locked").Replace("XX", $"{Unlocking.LevelOf(_prop)}"));
}
