using System.Globalization;
using Brevonet;
using Diorama;
using Diorama.Scenes;
using Diorama.Tools;
using Ternalis;
using Ternalis.Desktop;
using Ternalis.UI.MineGameMain;
using Workshop.Play;

namespace Workshop.Films;

/// <summary>Shoots a moment of play picture by picture, so that one can judge how it moves.</summary>
internal static class FilmCommand
{
    private const string Usage = "film <moment> <folder> [level]";
    private const double Seconds = 2.5;

    /// <summary>Each second one is drawn.</summary>
    private const double Frame = 1 / 60.0;

    private static readonly Dictionary<string, Action> Moments = new()
    {
        ["pick"] = () => Pick(1),
        ["merge"] = () => { Pick(2); App.Advance(1); Pick(1); },
        ["hint"] = () => PropMessages.UseHint.Send(new PropWish(IsFree: true)),
        ["undo"] = () => { Pick(1); App.Advance(1); PropMessages.UseFreeUndo.Send(); },
        ["fan"] = () => PropMessages.UseFan.Send(new PropWish(IsFree: true)),
        ["ice"] = () => PropMessages.UseIce.Send(),
        ["clock"] = () => PropMessages.UseClock.Send(new PropWish(IsFree: true)),
        ["pause"] = () => ViewQueneManager.Instance.Show<GameSettingUI>(),
        ["win"] = () => GameControl.I.OnGameSuccess(),
        ["thunder"] = () => PropMessages.UseFreeThunder.Send(new PropWish(IsFree: true)),
    };

    public static void Run(string[] args)
    {
        if (args.Length < 2 || !Moments.TryGetValue(args[0], out var begin))
        {
            Console.Error.WriteLine($"{Usage}\nMoments: {string.Join(", ", Moments.Keys)}.");
            Environment.ExitCode = 2;
            return;
        }

        var data = Directory.CreateTempSubdirectory("film-");
        using (App.Start(new AppOptions { Name = "Ternalis", DataFolder = data.FullName, Seed = 1 }, Boot))
        {
            Log.ShowInfo = false;
            LevelGame.GoTo(args.Length > 2 ? int.Parse(args[2], CultureInfo.InvariantCulture) : 9);
            App.Advance(4, 0.1);
            begin();
            Shoot(args[1]);
        }
        data.Delete(recursive: true);
    }

    private static void Boot()
    {
        DesktopServices.Start();
        MineGameMain.Boot();
    }

    private static void Shoot(string folder)
    {
        for (var frame = 0; frame < Seconds / Frame; frame += 2)
        {
            Pilot.Shot(Path.Combine(folder, $"{frame:000}.png"));
            App.Advance(2 * Frame, Frame);
        }
    }

    /// <summary>Some of the first kind, the uppermost first.</summary>
    private static void Pick(int count)
    {
        var kind = ConfigMgr.Instance.dicIndentPrefabSize[GameControl.I.CurIndentLvConfig.stepInfo[0][0]].name;
        foreach (var item in Stage.Find("container")!.All<Item>().Where(item => item.Kind == kind).OrderByDescending(item => item.Node.Position.Y).Take(count))
            Models.Get<SlotItemModel>().MoveItemToSlot(item);
    }
}
