using Brevonet;
using Diorama;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

// The old screen stays until the next one is ready, so that the window never goes dark.
public sealed partial class GameControl
{
    private int _changes;
    private bool _isLeavingBoard;

    // GloabalDesc.RingSceneName starts the open ring level, anything else the player's level.
    public void StartGame(string? scene = null)
    {
        if (SceneState == SceneState.Game)
            return;

        LeaveBoard();
        SceneState = SceneState.Game;
        GameType = scene == GloabalDesc.RingSceneName ? GameType.Ring : GameType.Match;
        Player.FullMaxHP();
        BeginRun();
        PayForRun();
        ChangeBgm(false);
        if (!IsRingGame)
            CustomReportManager.Instance.ReportGameStart();
        // New players start directly with a level, so there is no screen to cover yet.
        if (Windows.UIList.Count > 0)
            ChangeTo(LodingUI.Open(), static () => HomeMessages.Close.Send()).Watch(nameof(StartGame));
        matchProcedure.FiveEvent(GameFSMEvent.GoGameStar, new GameLoadData { seceneName = IsRingGame ? GloabalDesc.RingSceneName : GloabalDesc.MatchSceneName });
    }

    public void GoBackHomeUI(bool isActive) => GoHome(isActive ? PopMomentType.BackHome_Active : null); // active: leaves an unfinished level

    private void GoHome(PopMomentType? moment)
    {
        if (SceneState == SceneState.Main)
            return;

        Run.End();
        PlayReport.Instance.Leave();
        ReleaseAll();
        GameState = GameState.None;
        GameType = GameType.None;
        SceneState = SceneState.Main;
        _isLeavingBoard = true;
        Activities.BeginRounds();
        // Home may still be open and show the previous level.
        Windows.Refresh<MainMenuUI>();
        ChangeTo(Windows.Show<MainMenuUI>(), () =>
        {
            LeaveBoard();
            if (moment is { } way)
                Models.Get<PopGiftModel>().CallEvent(way);
        }).Watch(nameof(GoHome));
    }

    // The other windows close as soon as the next one is visible. Done isn't called if the player has changed to another screen by then.
    private async Task ChangeTo(BaseUI next, Action done)
    {
        var change = ++_changes;
        ViewQueneManager.Instance.CloseAll();
        // The home screen may still be open, and closes its tab bar itself.
        BaseUI[] former = [.. Windows.UIList.Values.Where(window => window != next && !(next is MainMenuUI && window is TagUI))];
        await next.Await();
        if (change != _changes)
            return;

        foreach (var window in former)
            if (Windows.GetUI(window.GetType().Name) == window)
                Windows.CloseForName(window.GetType().Name);
        FUIManager.Instance.CloseAll();
        done();
    }

    private void LeaveBoard()
    {
        if (!_isLeavingBoard)
            return;

        _isLeavingBoard = false;
        Windows.Close<GamePlayUI>();
        Windows.Close<RingPlayUI>();
        matchProcedure.FiveEvent(GameFSMEvent.GoGameExit);
        LevelMessages.Unmask.Send();
        LevelMessages.WentHome.Send();
    }
}
