using Brevonet;
using Diorama;
using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>From home to the board and back. What is on the screen stays until the next is ready, so that it never goes dark.</summary>
public sealed partial class GameControl
{
    private int _changes;
    private bool _isLeavingBoard;

    /// <summary>From home to the board. It costs a life, except in the first level and in ring levels.</summary>
    /// <param name="scene"><see cref="GloabalDesc.RingSceneName"/> for the ring level that is open, anything else for the player's level.</param>
    public void StartGame(string? scene = null)
    {
        if (SceneState == SceneState.Game)
            return;

        LeaveBoard();
        SceneState = SceneState.Game;
        GameType = scene == GloabalDesc.RingSceneName ? GameType.Ring : GameType.Match;
        Player.FullMaxHP();
        BeginRun();
        ChangeBgm(false);
        if (!IsRingGame)
            CustomReportManager.Instance.ReportGameStart();
        // A new player begins here, and there is nothing to cover yet.
        if (Windows.UIList.Count > 0)
            ChangeTo(LodingUI.Open(), static () => HomeMessages.Close.Send()).Watch(nameof(StartGame));
        matchProcedure.FiveEvent(GameFSMEvent.GoGameStar, new GameLoadData { seceneName = IsRingGame ? GloabalDesc.RingSceneName : GloabalDesc.MatchSceneName });
    }

    /// <param name="isActive">The player has left a level that was being played.</param>
    public void GoBackHomeUI(bool isActive) => GoHome(isActive ? PopMomentType.BackHome_Active : null);

    /// <summary>Home after a level that is over.</summary>
    public void GoBackHomeUI_UnActive() => GoHome(PopMomentType.BackHome_UnActive);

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
        // Home may still be open, and then shows the level before this one.
        Windows.Refresh<MainMenuUI>();
        ChangeTo(Windows.Show<MainMenuUI>(), () =>
        {
            LeaveBoard();
            if (moment is { } way)
                Models.Get<PopGiftModel>().CallEvent(way);
        }).Watch(nameof(GoHome));
    }

    /// <summary>Lets a window take the place of all others as soon as it can be seen; pop-ups go at once.</summary>
    /// <param name="done">Is not called when the player has gone on to another screen by then.</param>
    private async Task ChangeTo(BaseUI next, Action done)
    {
        var change = ++_changes;
        ViewQueneManager.Instance.CloseAll();
        BaseUI[] former = [.. Windows.UIList.Values.Where(window => window != next)];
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
