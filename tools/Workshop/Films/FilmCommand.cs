/*
 * Films one named moment: Run starts a drawn session, opens a level, waits, calls the action
 * stored under that name and lets Shoot save the pictures. The actions trigger the animation with
 * messages, direct calls or the helper methods below. Those for ring levels have a dictionary of
 * their own, because they need RingGame instead of LevelGame. The level must be open before an
 * action runs, since many of them use its objects or windows.
 */
using System.CommandLine;
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Tools;
using Ternalis;
using Ternalis.UI.MainMenu;
using Ternalis.UI.MineGameMain;
using Workshop.Play;
using Workshop.Shots;

namespace Workshop.Films;

internal static class FilmCommand
{
    private const double Seconds = 2.5;

    // Every second frame is drawn.
    private const double Frame = 1 / 60.0;

    // For ring levels.
    private static readonly Dictionary<string, Action> RingMoments = new()
    {
        ["aim"] = () => RingGame.Aim(RingGame.Rules.Places[5].Spot + new Vector3(0.6f, 0, 0.4f)),
        ["throw"] = () => RingGame.Throw(RingGame.Rules.Places[5].Spot),
        ["miss"] = () => RingGame.Throw(new Vector3(4, 0, 2.3f)),
        ["ringlead"] = () => { },
        ["ringwin"] = () => { RingGame.Leave(1); RingGame.Throw(RingGame.Rules.Places.First(place => !place.IsRinged).Spot); },
    };

    /// <summary>
    /// An action can advance the time itself, and what happens then isn't filmed: merge picks two,
    /// waits a second and picks one more, so the film begins with the third pick. The action start
    /// opens the level again, because the first opening is followed by a wait that isn't filmed.
    /// </summary>
    private static readonly Dictionary<string, Action> Moments = new()
    {
        ["start"] = () => LevelGame.GoTo(Player.CurLevel),
        ["pick"] = () => Pick(1),
        ["merge"] = () => { Pick(2); App.Advance(1); Pick(1); },
        ["hint"] = () => PropMessages.UseHint.Send(new PropWish(IsFree: true)),
        ["undo"] = () => { Pick(1); App.Advance(1); PropMessages.UseFreeUndo.Send(); },
        ["fan"] = () => PropMessages.UseFan.Send(new PropWish(IsFree: true)),
        ["ice"] = () => PropMessages.UseIce.Send(),
        ["clock"] = () => PropMessages.UseClock.Send(new PropWish(IsFree: true)),
        ["pause"] = () => ViewQueneManager.Instance.Show<GameSettingUI>(),
        ["win"] = () => GameControl.I.OnGameSuccess(),
        ["full"] = FillRow,
        ["chest"] = () => CollecBoxUI.Open(isLevelChest: true, [new PropData { PropId = 2001, Count = 60 }, new PropData { PropId = 3004, Count = 1 }, new PropData { PropId = 3006, Count = 2 }]),
        ["fall"] = () => LetFall(1),
        ["present"] = () => { Pick(2); LetFall(1); },
        ["taken"] = () => { LetFall(5); Pick(1); },
        ["cloud"] = LetCloudCome,
        ["propcloud"] = () => LetFly(PropType.NOTICE),
        ["thunder"] = () => PropMessages.UseFreeThunder.Send(new PropWish(IsFree: true)),
    };

    public static Command Create()
    {
        // The names come from both dictionaries, so a new entry is offered without further
        // changes. A name must not be in both, since Run looks in RingMoments first.
        string[] moments = [.. Moments.Keys, .. RingMoments.Keys];
        var moment = new Argument<string>("moment") { HelpName = "moment", Description = string.Join(", ", moments) }.AcceptOnlyFromAmong(moments);
        var folder = new Argument<string>("folder");
        var level = new Argument<int>("level") { DefaultValueFactory = _ => 9 };
        var command = new Command("film", "Saves a short scene frame by frame, to check its animation.") { moment, folder, level };
        var looks = new ShotLooks(command);
        command.SetAction(wish => Run(wish.GetRequiredValue(moment), looks.Read(wish, [wish.GetRequiredValue(folder)]), wish.GetValue(level)));
        return command;
    }

    private static void Run(string moment, ShotOptions options, int level)
    {
        using var session = new DrawnSession(options.Sizes[0], () => DesktopStart.Run(options.Languages[0]));
        // Ring moments open ring level 1, whatever level was given. For others, begin stays null
        // and the action comes from Moments.
        if (RingMoments.TryGetValue(moment, out var begin))
            RingGame.GoTo(1, isFirst: moment == "ringlead");
        else
            LevelGame.GoTo(level);
        App.Advance(4, 0.1);
        (begin ?? Moments[moment])();
        Shoot(options.Target);
    }

    private static void Shoot(string folder)
    {
        // At 60 frames per second, 2.5 seconds are 150 frames, of which 75 are saved, from 000.png
        // to 148.png. The names count frames, so their numbers are even.
        for (var frame = 0; frame < Seconds / Frame; frame += 2)
        {
            // The picture comes before the advance, so the first one shows the state right after
            // the action.
            Pilot.Shot(Path.Combine(folder, $"{frame:000}.png"), hasSides: true);
            App.Advance(2 * Frame, Frame);
        }
    }

    // Picks objects of the first kind, topmost first.
    private static void Pick(int count)
    {
        // The list is made first, so that the choice rests on the container as it was before any
        // object moved.
        foreach (var item in FirstKind().Take(count).ToList())
            Slots.MoveItemToSlot(item);
    }

    // With two of each kind at most, so that nothing matches.
    private static void FillRow()
    {
        // Seven objects need at least four kinds: 2 + 2 + 2 + 1. With fewer kinds, fewer objects
        // are moved.
        foreach (var item in Stage.Find("container")!.All<Item>().Where(item => item.IsOrdinary).GroupBy(item => item.myName).SelectMany(kind => kind.Take(2)).Take(7).ToList())
        {
            Slots.MoveItemToSlot(item);
            App.Advance(0.2, Frame);
        }
    }

    private static IEnumerable<Item> FirstKind()
    {
        // The kind comes from the level's configuration, so a level without Toys throws here.
        var kind = GameControl.I.CurIndentLvConfig.Toys.First().Name;
        return Stage.Find("container")!.All<Item>().Where(item => item.myName == kind).OrderByDescending(item => item.Node.Position.Y);
    }

    // Announces a falling object of the first kind, and advances until this many seconds are left.
    private static void LetFall(int seconds)
    {
        Slots.ReceiveFallItem(FirstKind().First());
        // Relies on Fall to raise fallCounter. With a maximum of 10, say, and 1 second wished, it
        // stops at 9.
        while (Slots.fallItemIntervalMax - Slots.fallCounter > seconds)
            Slots.Fall();
    }

    private static void LetCloudCome()
    {
        // Shelter takes no arguments, so its values must be in place before the call.
        Slots.SetShelter([1], [9]);
        Slots.Shelter();
    }

    private static void LetFly(PropType prop)
    {
        // Needs the game window, so a level must have been opened with LevelGame.GoTo, as Run
        // does.
        var cloud = VideoCloud.Create(Windows.GetUI<GamePlayUI>()!.sceneObject);
        cloud.ease = Ease.InOutSine;
        cloud.Init(prop);
    }
}
