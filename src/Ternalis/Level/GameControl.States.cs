using Brevonet;
using Diorama;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using VyrSDK;

namespace Ternalis;

public sealed partial class GameControl
{
    // Height above the exit where each pause places the two objects of GameModel.ExitTriggerTrans.
    private const float HeightOfPair = 15;

    private readonly PlayState _play = new();

    public GameState GameState
    {
        get => _play.Value;
        set
        {
            _play.Value = value;
            Player.IsPaused = _play.IsHeld;
        }
    }

    public bool forceOpenMask { get; set; }

    public void Pause(string name) // the same name as for Resume; windows use their class name
    {
        if (!_play.Hold(name))
            return;
        Player.IsPaused = true;
        if (Player is { LeftPos: not null, RighPos: not null, ExitTriggerTrans: { } exit, CurLevel: not 1, gameModel_itemList: [{ } left, { } right] })
            left.Node.LocalPosition = right.Node.LocalPosition = exit.Position with { Y = HeightOfPair };
    }

    public void Resume(string name) // ignored if this name hasn't paused the level
    {
        if (_play.Release(name))
            Player.IsPaused = false;
    }

    private void ReleaseAll()
    {
        _play.ReleaseAll();
        Player.IsPaused = false;
    }

    // Called when the player closes the program's window. During a level it asks first, because quitting costs a life. Closing it again ends the game.
    private bool MayClose()
    {
        // Before another attempt, there is nothing to lose yet.
        var isSafe = SceneState != SceneState.Game || Windows.GetUI<FreeMagnetUI>() != null || (IsRingGame ? !Rings.IsLost : Player.CurLevel == 1) || GameState is GameState.None or GameState.GameWin or GameState.Fail;
        if (isSafe || Windows.GetUI<StayQuitUI>() != null)
            return SaveOrAsk();
        StayQuitUI.OpenAbove(static () =>
        {
            if (SaveOrAsk())
                App.Quit();
        });
        return false;
    }

    // If the progress can't be saved, the player decides whether to quit all the same.
    private static bool SaveOrAsk()
    {
        if (AutoSave.TrySaveAll())
            return true;
        SDKToolManager.Instance.ShowExitDialog();
        return false;
    }

    // Blocks taps behind pop-ups.
    private void CheckPopupMask()
    {
        var isNeeded = forceOpenMask || popUIRoot.Children.Count > 0;
        if (isNeeded == Windows.GetUI<Mask_OpenBoxUI>() is not null)
            return;
        if (isNeeded)
            Windows.Show<Mask_OpenBoxUI>();
        else
            Windows.Close<Mask_OpenBoxUI>();
    }
}
