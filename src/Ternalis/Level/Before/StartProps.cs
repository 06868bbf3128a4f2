using System.Numerics;
using Brevonet;
using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

internal sealed class StartProps
{
    private const float FadeTime = 0.2f;

    private static readonly UiSort AboveMask = new(UiLayer.UIPopup, 1);
    private static readonly Vector3 HandPlace = new(120, -140, 0); // from a slot's centre, where the hand covers neither picture nor text

    private readonly StartProp[] _all;
    private readonly Button _mask;
    private readonly UiNode _hand;
    private StartProp? _explained;

    public StartProps(BaseUI window, Action<StartProp> buy)
    {
        _all = [new StartProp(window, PropType.Thunder, 1, "Magnet"), new StartProp(window, PropType.CLOCK, 2, "Clock")];
        (_mask, _hand) = (window.Get<Button>("Mask"), window.Get("hand"));
        // Before another attempt, a tap beside the explained helper selects it. Before the first one, it only ends the explanation.
        _mask.AddClick(window is FreeMagnetUI ? ChooseExplained : Guide);
        window.Get<Button>("BtnSkipGuide").AddClick(Guide);
        foreach (var prop in _all)
        {
            prop.Toggled += Guide;
            prop.Lacking += buy;
        }
        ShowStrength(window.Get<Label>("ShareCTText"), "Ready.Lightning", LevelRules.GroupSize * GroupsStruck());
        ShowStrength(window.Get<Label>("ShareMBText"), "Use items to increase XX seconds!", Player.StrengthOf(PropType.CLOCK));
        Refresh();
        new Timeline().CallAt(UIModule.UIScaleInTime, () =>
        {
            // A quick player has already tapped "Start". The explanation waits for the next time.
            if (!window.IsClosing)
                Guide();
            ShowEarned();
        }).OwnedBy(_mask);
    }

    public void Refresh()
    {
        foreach (var prop in _all)
            prop.Refresh();
    }

    private static void ShowStrength(Label label, string key, int strength) =>
        label.Text = Texts.Get(key).Replace("XX", $"{strength}");

    // Number of groups that the lightning clears, limited by the number in the next level.
    private static int GroupsStruck()
    {
        var strength = Player.StrengthOf(PropType.Thunder);
        return GameControl.ChooseLevel() is { SpareGroups: > 0 and var spare } ? Math.Min(strength, spare) : strength;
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

    private void ChooseExplained()
    {
        if (_explained is { Count: > 0, IsChosen: false } prop)
            prop.Toggle();
        else
            Guide();
    }

    // Explains the next unknown helper. If there is none, it removes the explanation.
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
