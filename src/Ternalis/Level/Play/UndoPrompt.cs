using Brevonet;
using Diorama.Ui;
using Ternalis.UI.MainMenu;

namespace Ternalis.UI.MineGameMain;

// Shown when the slot row is full: darkens everything except the undo button and points at it.
internal sealed class UndoPrompt
{
    private readonly GamePlayUI _window;
    private readonly PropButton _undo;
    private readonly UiNode _hand;
    private readonly UiNode[] _parts;

    public UndoPrompt(GamePlayUI window, PropButton undo)
    {
        (_window, _undo) = (window, undo);
        _hand = window.Get("hand");
        _parts = [_hand, window.Get("TipsRevive"), window.Get("BlackMask_Back"), window.Get("cycleImg_back"), window.Get("FailBtn")];
        window.Get<Button>("FailBtn").AddClick(Refuse);
        window.Get<Button>("BtnCloseRevive").AddClick(Refuse);
    }

    public void Begin() // if undo isn't unlocked yet, an offer to buy one opens instead
    {
        if (_undo.IsLocked)
            Refuse();
        else
            Show(true);
    }

    public void Show(bool visible)
    {
        foreach (var part in _parts)
            part.Active = visible;
        _undo.Place.Touchable = !visible;
        if (!visible)
            return;
        _hand.Position = _undo.Place.Position;
        if (_hand.Get<LeadHandClick>() is null)
            _hand.Add(new LeadHandClick());
        _window.sceneObject.Transition("Revive")!.Play(() => _undo.Place.Touchable = true);
        Sounds.Play(AudioParams.AUDIO_TIMEUP);
    }

    public void Refuse()
    {
        Show(false);
        ViewQueneManager.Instance.Show<BackHoldUI>();
    }
}
