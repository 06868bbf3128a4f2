using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Ternalis.UI.MainMenu;

namespace Ternalis;

// Lets toys fall into the row and clouds cover the board, in the levels that have them. Tables and messages call a cloud a shelter.
internal sealed class HardLevel(Node board) : Component
{
    private const float RestTime = 2; // seconds until the toys have come to rest at the start

    // False while the player can't act. Nothing falls and no cloud comes during that time.
    private static bool IsPlaying => Slots.Cantouch && !GameControl.I.Run.Rules.Clock.IsCovered;

    protected override void OnAdded()
    {
        this.Listen(RowMessages.ChooseFalling, ChooseFalling);
        this.Listen(LevelMessages.FocusLost, isLost => Slots.ChangeFocus(!isLost));
        this.Listen(LevelMessages.Restarted, Begin);
        Begin();
    }

    private static void Begin()
    {
        Slots.StopFall();
        Slots.StopShelter();
        var level = Player.CurLeveCfg;
        if (level.FallLevel != 0)
            Routine.Run(LetFall, GameControl.I.Run);
        if (ConfigMgr.Instance.dicShelterLevel.GetValueOrDefault(level.ShelterLevel) is { } times)
            Routine.Run(stop => LetCloudsCome(times, stop), GameControl.I.Run);
    }

    private static async Task LetFall(CancellationToken stop)
    {
        await AwaitBoard(stop);
        if (!Player.FallTipBool)
        {
            Player.FallTipBool = true;
            HardInfo_FallUI.Open();
        }
        await EachSecond(Slots.Fall, stop);
    }

    private static async Task LetCloudsCome(ShelterLevelConfig times, CancellationToken stop)
    {
        await AwaitBoard(stop);
        if (!Player.ShelterTipBool)
        {
            Player.ShelterTipBool = true;
            HardInfo_ShelterUI.Open();
        }
        var (opens, closes) = ShelterTimes.Draw(times, Rng.Game);
        Slots.SetShelter(opens, closes);
        await EachSecond(Slots.Shelter, stop);
    }

    private static async Task AwaitBoard(CancellationToken stop)
    {
        await Wait.Until(() => ThribleAssetLoad.Instance is { IsComplete: true }, stop);
        await Wait.Seconds(RestTime, stop: stop);
        await Wait.Until(() => IsPlaying, stop);
    }

    private static async Task EachSecond(Action tick, CancellationToken stop)
    {
        while (true)
        {
            if (IsPlaying)
                tick();
            await Wait.Seconds(1, stop: stop);
        }
    }

    private void ChooseFalling()
    {
        var items = board.All<Item>();
        if (items.Count > 0 && Rng.Game.Pick(items) is { State: ItemState.Normal } item)
            Slots.ReceiveFallItem(item);
    }
}
