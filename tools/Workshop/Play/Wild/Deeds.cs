using System.Numerics;
using Brevonet;
using CommonGameModule.Debugger;
using Diorama;
using Diorama.Inputs;
using Diorama.Tools;
using Diorama.Ui;
using Ternalis;

namespace Workshop.Play.Wild;

/// <summary>Executes the steps of a wild player. Steps that are impossible at the moment, like tapping a missing button, are skipped.</summary>
internal sealed class Deeds
{
    // One frame each for press and release.
    private const int FramesOfTap = 2;

    // Videos start within this time after the request.
    private const double Moment = 0.5;

    private const double Patience = 10;
    private const double LongestLevel = 600;

    private readonly WildGame _game;
    private readonly Dictionary<string, Action<Step>> _all;

    // The reward that is being attacked by a kill.
    private string? _occasion;

    public Deeds(WildGame game)
    {
        _game = game;
        _all = new()
        {
            // Actions of the player.
            ["touch"] = step => Touch(step.Word(1), step.Number(2)),
            ["pick"] = step => Pick(step.Word(1), step.Number(2)),
            ["double"] = step => Touch(step.Word(1), step.Number(2), twice: true),
            ["tap"] = step => Tap(At(step, 1), step.Number(3)),
            ["press"] = step => Press(At(step, 1), step.Number(3)),
            ["release"] = step => Release(step.Number(1)),
            ["slide"] = step => Slide(At(step, 1), At(step, 3), step.Number(5)),
            ["toss"] = step => Toss(new Vector3(step.Number(1), 0, step.Number(2)), step.Number(3)),
            ["key"] = step => Hit(Enum.Parse<Key>(step.Word(1)), step.Number(2)),
            ["wait"] = step => _game.Pass(step.Number(1)),
            // The first level has no timer and would never end.
            ["late"] = step => _game.PassUntil(() => GameControl.I.GameProgressTime <= step.Number(1) || !Screen.CanPlay || Player.CurLevel == 1, LongestLevel),
            ["return"] = step => new WayBack(_game).Find((ulong)step.Number(1)),
            ["rest"] = _ => Rest(),
            // Events that affect the program.
            ["away"] = step => GoAway(step.Number(1)),
            ["size"] = step => Pilot.Resize((int)step.Number(1), (int)step.Number(2)),
            ["hang"] = step => _game.Step(step.Number(1)),
            ["frame"] = step => _game.Frame = step.Number(1),
            ["clock"] = step => GoAway(0, () => Clock.SetWall(Clock.Wall.AddHours(step.Number(1)))),
            ["quit"] = step => Leave(_game.Quit, step.Number(1)),
            ["doom"] = step => _game.KillBefore((int)step.Number(1)),
            ["deed"] = step => Attack(step.Word(1), (int)step.Number(2)),
            ["kill"] = step => Leave(() => { }, step.Number(1)),
            ["menu"] = _ => ReturnByMenu(),
            ["damage"] = step => Damage((int)step.Number(1)),
            // Changes of the player's progress.
            ["level"] = step => GoToLevel((int)step.Number(1)),
            ["rings"] = step => OpenRings((int)step.Number(1)),
            ["coins"] = step => Player.Coins = (int)step.Number(1),
            ["lives"] = step => Player.HpValue = (int)step.Number(1),
            ["props"] = step => GiveProps((int)step.Number(1)),
            ["cube"] = step => PropMessages.Granted.Send(Enum.Parse<PropType>(step.Word(1))),
            ["endless"] = step => Models.Get<TimeModel>().AddPropTime((int)step.Number(1), (int)step.Number(2)),
            ["language"] = step => Texts.LangType = Enum.Parse<ELangType>(step.Word(1)),
        };
    }

    // Whether a desktop screen or the question for a rating covers the game.
    private static bool IsCovered => App.IsSuspended || UiRoot.Of(UiLayer.System).Children.Count > 0
        || UIModule.GetUINode(EUINode.UIMessage).Children.Any(static node => node is { Name: Tidiness.RatingQuestion, Active: true });

    public void Do(Step step)
    {
        try
        {
            _all[step.Act](step);
        }
        catch (Exception) when (Pilot.IsKilled)
        {
            // What happens between two frames may save at once.
            _game.Step(_game.Frame);
        }
        if (!_game.HasQuit)
            return;
        var last = Pilot.IsKilled ? _game.Last : null;
        var occasion = _occasion;
        _occasion = null;
        _game.Restart(TimeSpan.FromMinutes(1));
        if (last is not null)
            Judge(last, occasion);
    }

    // Checks the progress after a kill during saving. Recent rewards must be complete, or still available.
    private void Judge(IReadOnlyList<Moment> last, string? occasion)
    {
        var found = Progress.Now().MustBeOneOf([.. last.Select(static moment => moment.Progress)]);
        for (var i = 0; i < last.Count; i++)
            foreach (var claim in last[i].Claimed)
                _game.Count($"kill at {claim}: {(i <= found ? "kept" : "to be had again")}");
        if (occasion is null)
            _game.Count("kill while saving");
        else
            _game.Count($"{occasion}: {(found == last.Count - 1 ? "kept whole" : "undone whole")}");
    }

    private void Attack(string occasion, int replacement)
    {
        if (IsCovered)
            return;
        GoHome();
        // Friends give lives only to players who need them.
        (Claims.Of<GameData>(Player).infinite_HP_Value, Player.HpValue) = (null, 1);
        _game.Pass(Moment);
        _game.KillBefore(replacement);
        _occasion = occasion;
        App.Post(Occasions.All[occasion]);
        _game.Pass(Moment);
        if (_game.HasQuit)
            return;
        _game.Spare();
        _occasion = null;
        _game.Count($"{occasion}: lived on");
    }

    // Converts shares of the view to pixels.
    private static Vector2 At(Step step, int place) => new(step.Number(place) * View.Width, step.Number(place + 1) * View.Height);

    private void Touch(string name, float seconds, bool twice = false)
    {
        if (Screen.Buttons().Find(button => Screen.NameOf(button) == name) is not { } button)
            return;
        var place = button.ToScreen(button.Rect.Center);
        if (twice)
            Tap(place, 0);
        Tap(place, seconds);
    }

    private void Pick(string kind, float seconds)
    {
        if (Screen.CanPlay && Screen.Pickable().Find(seen => seen.Item.myName == kind) is { Item: not null } seen)
            Tap(seen.Place, seconds);
    }

    private void Tap(Vector2 place, float seconds)
    {
        Pilot.Tap(place);
        _game.Pass(FramesOfTap * _game.Frame);
        _game.Pass(seconds);
    }

    private void Slide(Vector2 from, Vector2 to, float seconds)
    {
        Press(from, seconds);
        Pilot.MoveTo(to);
        _game.Pass(seconds);
        Release(0);
    }

    private void Toss(Vector3 place, float seconds)
    {
        if (Screen.Rings is not { } thrower)
            return;
        var start = new Vector2(0.5f, 0.2f) * new Vector2(View.Width, View.Height);
        Slide(start, start + RingGame.PullTo(place, thrower), 0.1f);
        _game.Pass(seconds);
    }

    private void Press(Vector2 place, float seconds)
    {
        Pilot.Press(place);
        _game.Pass(_game.Frame + seconds);
    }

    private void Release(float seconds)
    {
        Pilot.Release();
        _game.Pass(_game.Frame + seconds);
    }

    private void Hit(Key key, float seconds)
    {
        Pilot.Hit(key);
        _game.Pass(FramesOfTap * _game.Frame + seconds);
    }

    private void GoAway(float seconds, Action? act = null)
    {
        Pilot.Focus(false);
        _game.Pass(_game.Frame + seconds);
        act?.Invoke();
        Pilot.Focus(true);
        _game.Pass(_game.Frame);
    }

    // Leaves and restarts the game. The progress must still be there.
    private void Leave(Action leave, float hours)
    {
        _game.Spare();
        var before = Progress.Now();
        _game.Pass(FramesOfTap * _game.Frame);
        leave();
        var after = Progress.Now();
        _game.Restart(TimeSpan.FromHours(hours));
        Progress.Now().MustFollow(before, after);
    }

    // Goes to the menu of games and back. Nothing may change for the player.
    private void ReturnByMenu()
    {
        _game.Spare();
        // A desktop screen or a video may have just been requested. A video's reward would arrive after the check.
        _game.Pass(Moment);
        if (App.IsSuspended || _game.HasQuit)
            return;
        var models = DataManagerPool.Instance.Models.Values.ToList();
        _game.ReturnByMenu();
        // Closing windows may still have given a reward.
        var left = new Progress(models);
        Progress.Now().MustFollow(left, left);
    }

    // Kills the program and damages one of its files. The backup is one change older, so the main files are changed first. Then nothing else is lost
    // with it.
    private void Damage(int seed)
    {
        _game.Spare();
        Player.Coins++;
        GlobalData.NoticeCount++;
        _game.Pass(FramesOfTap * _game.Frame);
        var before = Progress.Now();
        Player.Coins--;
        GlobalData.NoticeCount++;
        _game.Pass(FramesOfTap * _game.Frame);
        var after = Progress.Now();
        _game.Restart(TimeSpan.FromMinutes(1), () => new Damage((ulong)seed).Do(_game.Folder));
        Progress.Now().MustFollow(before, after, nameof(GameModel), Progress.Settings);
    }

    // Enters a level and returns home, so that everything temporary is gone. After five visits, small leaks have added up.
    private void Rest()
    {
        if (IsCovered)
            return;
        for (var visits = 0; visits < 5; visits++)
        {
            GameControl.I.StartGame();
            _game.PassUntil(() => Screen.CanPlay, Patience);
            GoHome();
            _game.Pass(Patience);
        }
        // A greeting or an offer may be open, which is no leak.
        if (UIModule.GetUINode(EUINode.UIPopup).Children.Count + UIModule.GetUINode(EUINode.UITip).Children.Count == 0)
            Tidiness.Check();
    }

    private void GoHome()
    {
        GameControl.I.GoBackHomeUI(false);
        _game.PassUntil(() => GameControl.I.GetGameState() == nameof(GamePrepareState), Patience);
    }

    private void GoToLevel(int level)
    {
        if (IsCovered)
            return;
        GoHome();
        Player.CurLevel = level;
        // Explanations are shown again.
        Player.NoticeTipBool = Player.BackTipBool = Player.FanTipBool = Player.ThunderTipBool = Player.MagnetTipBool = Player.ClockTipBool = false;
        HomeMessages.Refresh.Send();
    }

    // Starts a ring level from the home screen.
    private static void OpenRings(int level)
    {
        if (Screen.Rings is not null)
            return;
        TestCommands.OpenRingLevel(level);
        HomeMessages.Refresh.Send();
    }

    private static void GiveProps(int count)
    {
        foreach (var prop in Enum.GetValues<PropType>())
            if (prop >= PropType.MAGNET && Player.getPropConfig((int)prop) is not null)
                Player.AddProp((int)prop, count - Player.GetPropCount(prop));
    }
}
