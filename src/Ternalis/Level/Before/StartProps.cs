using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

/// <summary>The two helpers that the player may take into the level. Each is explained once, one after the other.</summary>
internal sealed class StartProps
{
    private const float FadeTime = 0.2f;

    private static readonly UiSort AboveMask = new(UiLayer.UIPopup, 1);

    /// <summary>From the middle of a slot: where the hand hides neither picture nor text.</summary>
    private static readonly Vector3 HandPlace = new(120, -140, 0);

    private readonly StartProp[] _all;
    private readonly Button _mask;
    private readonly UiNode _hand;
    private StartProp? _explained;

    /// <param name="buy">Runs when the player wants one and has none.</param>
    public StartProps(BaseUI window, Action<StartProp> buy)
    {
        _all = [new StartProp(window, PropType.Thunder, 1, "Magnet"), new StartProp(window, PropType.CLOCK, 2, "Clock")];
        (_mask, _hand) = (window.Get<Button>("Mask"), window.Get("hand"));
        _mask.AddClick(ChooseExplained);
        window.Get<Button>("BtnSkipGuide").AddClick(Guide);
        foreach (var prop in _all)
        {
            prop.Toggled += Guide;
            prop.Lacking += buy;
        }
        var player = Player;
        ShowStrength(window.Get<Label>("ShareCTText"), "Use items to eliminate XX models! !", LevelRules.GroupSize * GroupsStruck(player));
        ShowStrength(window.Get<Label>("ShareMBText"), "Use items to increase XX seconds!", player.StrengthOf(PropType.CLOCK));
        Refresh();
        new Timeline().CallAt(UIModule.UIScaleInTime, Guide).CallAt(UIModule.UIScaleInTime, ShowEarned).OwnedBy(_mask);
    }

    public void Refresh()
    {
        foreach (var prop in _all)
            prop.Refresh();
    }

    private static void ShowStrength(Label label, string key, int strength) =>
        label.Text = Texts.Get(key).Replace("XX", $"{strength}");

    /// <summary>As many as the lightning is good for, and no more than the next level has for it.</summary>
    private static int GroupsStruck(GameModel player)
    {
        var strength = player.StrengthOf(PropType.Thunder);
        return ConfigMgr.Instance.dicIndentLv.GetValueOrDefault(player.CurLevel) is { SpareGroups: > 0 and var spare } ? Math.Min(strength, spare) : strength;
    }

    private void ShowEarned()
    {
        var thunder = _all[0];
        var count = Math.Min(GameControl.I.NewLightnings, thunder.Count);
        if (count <= 0 || !Unlocking.IsOpen(thunder.Prop))
            return;
        GameControl.I.NewLightnings = 0;
        thunder.Receive(count, "Fly/Thunder");
    }

    /// <summary>A tap beside the only thing that is left in the light means that.</summary>
    private void ChooseExplained()
    {
        if (_explained is { Count: > 0, IsChosen: false } prop)
            prop.Toggle();
        else
            Guide();
    }

    /// <summary>Explains the next one that the player doesn't know. After the last, it only clears up.</summary>
    private void Guide()
    {
        var next = Array.Find(_all, prop => !prop.IsKnown && Unlocking.IsOpen(prop.Prop));
        _explained = next;
        foreach (var prop in _all)
        {
            prop.Tip.Active = prop.Light.Active = prop == next;
            prop.Slot.Sort = prop == next ? AboveMask : null;
        }
        _mask.Active = _hand.Active = next is not null;
        if (next is null)
            return;
        next.IsKnown = true;
        _mask.Fade(0, FadeTime).From();
        _hand.Position = next.Slot.ToWorld(HandPlace);
    }
}
