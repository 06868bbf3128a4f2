using Diorama.Motion;
using Diorama.Ui;

namespace Ternalis.UI.MineGameMain;

// Elements and messages have older names: "Notice" is the hint, "Reform" the fan, and "Thunder" the ice. Lightning has no button, but a meter.
internal sealed class PropButtons
{
    private const float FanPause = 2;
    private const float FanRefill = 5;

    private readonly Picture _fanIcon;
    private readonly Transition? _fanTurn;

    public PropButtons(GamePlayUI window)
    {
        _fanIcon = window.Get<Picture>("ReformIcon");
        _fanTurn = window.sceneObject.Transition("Play");
        Hint = new PropButton(window, PropType.NOTICE, "Notice", "Notice", UseHint);
        Undo = new PropButton(window, PropType.BACK, "Back", "Back", UseUndo);
        Fan = new PropButton(window, PropType.Fan, "Reform", "Fan", UseFan);
        Ice = new PropButton(window, PropType.ICE, "Thunder", "Thunder", UseIce);
    }

    public PropButton Hint { get; }
    public PropButton Undo { get; }
    public PropButton Fan { get; }
    public PropButton Ice { get; }

    private static LevelRules Rules => GameControl.I.Run.Rules;

    private PropButton[] All => [Hint, Undo, Fan, Ice];

    public void Begin()
    {
        foreach (var button in All)
            button.Begin();
    }

    public void Refresh()
    {
        foreach (var button in All)
            button.Refresh();
    }

    public void OnFreeUse(PropType prop)
    {
        foreach (var button in All)
            button.OnFreeUse(prop);
    }

    // Also called after buying an undo for a full slot row.
    public void UseUndo() => UseAndRest(Undo, () => PropMessages.UseUndo.Send(new UndoWish(Paid: Undo.IsFree ? 0 : 1)));

    public void ShowFanRest()
    {
        _fanTurn?.Play();
        _fanIcon.Fill = 0;
        _fanIcon.Fill(1, FanRefill).After(FanPause).With(Ease.Linear);
    }

    private void UseHint() => UseAndRest(Hint, () => PropMessages.UseHint.Send(new PropWish(Hint.IsFree)));

    private void UseFan() => Fan.Use(() => PropMessages.UseFan.Send(new PropWish(Fan.IsFree)));

    private void UseIce()
    {
        // Ice has no effect while the time is frozen or in levels without a clock.
        if (Rules.Clock.IsFrozen || !Rules.Clock.IsTimed)
            return;
        Ice.Use(() =>
        {
            if (Player.UseProp((int)PropType.ICE))
                PropMessages.UseIce.Send();
        });
    }

    // Delays the next hint, because the player has just been helped.
    private static void UseAndRest(PropButton button, Action act)
    {
        var isPlaying = button.Use(() =>
        {
            Sounds.Play(Slots.fail ? AudioParams.AUDIO_BUTTON_CLICK : AudioParams.AUDIO_PROP_HINT); // with a full slot row, undo only clicks
            act();
        });
        if (isPlaying)
            PropMessages.RestTips.Send();
    }
}
