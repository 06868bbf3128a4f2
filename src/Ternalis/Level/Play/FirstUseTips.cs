using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

// Explains each helper once, in the level that unlocks it. The first use is free.
internal sealed class FirstUseTips(PropButtons buttons, UiNode wanted)
{
    private const float NextTip = 0.3f;

    private bool _hasShownWanted;
    private PropButton? _explained;
    private string _text = "";

    public void ExplainNew()
    {
        if (IsNew(PropType.NOTICE) && !Player.NoticeTipBool && !_hasShownWanted)
        {
            _hasShownWanted = ExplainWanted();
            return;
        }
        if (IsNew(PropType.NOTICE) && !Player.NoticeTipBool)
            Player.NoticeTipBool = Explain(buttons.Hint, PropType.NOTICE, Texts.Get("Use items to eliminate XX models! !").Replace("XX", $"{LevelRules.GroupSize}"));
        if (IsNew(PropType.Fan) && !Player.FanTipBool)
            Player.FanTipBool = Explain(buttons.Fan, PropType.Fan, Texts.Get("Refresh all models"));
        // Ice uses the flag of the lightning, which it has replaced below the board.
        if (IsNew(PropType.ICE) && !Player.ThunderTipBool)
            Player.ThunderTipBool = Explain(buttons.Ice, PropType.ICE, Texts.Get("Stop the clock for XX seconds").Replace("XX", $"{Player.StrengthOf(PropType.ICE)}"));
    }

    // The tip waits for a toy that isn't wanted, because undoing a good move would teach the wrong thing. A full row only offers the rescue.
    public void ExplainUndo()
    {
        if (Slots.fail || Slots.historyList is not [.., var last] || !Slots.itemList.Contains(last) || GameControl.I.CleanModelDic.GetValueOrDefault(last.myName) > 0)
            return;
        if (Player.CurLevel >= Unlocking.LevelOf(PropType.BACK) && !Player.BackTipBool)
            Player.BackTipBool = Explain(buttons.Undo, PropType.BACK, $"{Texts.Get("Undo the previous step")}\n{Texts.Get("Guide.Row")}");
    }

    public async Task Follow() // the buttons and the list of needed toys have moved, and the highlight follows
    {
        if (Windows.GetUI<AttachTipUI>() is not { } tip)
            return;
        await tip.Await();
        if (tip.IsClosing)
            return;
        if (_explained is { Place: var button })
            tip.Init(button.Position.X, button.Position.Y, button.Position.Z, _explained.Scale, _text, tapped: null);
        else if (_hasShownWanted)
        {
            tip.Init(wanted.Middle.X, wanted.Middle.Y, wanted.Middle.Z, wanted.LocalScale.X, Texts.Get("Help.Wanted"), tapped: null);
            tip.Surround(wanted.Size);
        }
    }

    // Explains the list of needed toys. The hint button, which finds them, follows afterwards.
    private bool ExplainWanted()
    {
        if (Windows.GetUI<AttachTipUI>() is not null)
            return false;
        AttachTipUI.Open(wanted.Middle, Texts.Get("Help.Wanted"), () => Delay.Call(GameControl.I.Run, NextTip, ExplainNew), wanted.LocalScale.X, wanted.Size);
        return true;
    }

    private static bool IsNew(PropType prop) => Player.CurLevel == Unlocking.LevelOf(prop);

    private bool Explain(PropButton button, PropType prop, string text) // false if another helper is being explained
    {
        if (Windows.GetUI<AttachTipUI>() is not null)
            return false;
        (_explained, _text) = (button, text);
        AttachTipUI.Open(button.Place.Position, text, tapped: () => PropMessages.Granted.Send(prop), button.Scale);
        return true;
    }
}
