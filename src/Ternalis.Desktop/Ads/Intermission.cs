/*
 * Lets a random toy cross the stage for two seconds and then closes. A click on the room or the
 * close button ends it sooner. It closes with true in each case, so the result doesn't tell how it
 * ended.
 */
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.Desktop.Screens;

namespace Ternalis.Desktop.Ads;

/// <summary>In place of an interstitial ad, a toy runs across in front of the closed curtain.</summary>
internal sealed class Intermission() : SystemScreen("ui/desktop/theatre")
{
    private const float Length = 2;
    private const float StepTime = 0.16f;
    private const float Waddle = 9;

    private static readonly string[] Walkers = ["animal_1", "animal_9", "animal_12", "animal_10", "vehicle_5", "sea_3"];

    protected override void OnAdded()
    {
        Root.State("Piece")!.Page = "break";
        Root.Named<UiNode>("Room")!.Clicked += () => Close(true);
        Root.Named<Button>("BtnClose")!.Clicked += () => Close(true);
        Routine.Run(Cross, this);
    }

    private async Task Cross(CancellationToken stop)
    {
        var walker = Root.Named<ModelBox>("Walker")!;
        // The walk starts after the model has loaded, so slow loading doesn't shorten it.
        walker.Show(await Assets.Load<Template>($"prefabs/{Walkers[Random.Shared.Next(Walkers.Length)]}"));
        // Mirrors the start position: from -300 the toy walks to 300. The walk isn't awaited, so
        // the wait below must last as long.
        walker.MoveSpot(walker.Spot with { X = -walker.Spot.X }, Length).With(Ease.Linear);
        walker.TurnTo(new Vector3(0, 0, Waddle), StepTime).With(Ease.InOutSine).Repeat(-1, Loop.Swing);
        await Wait.Seconds(Length, TimeKind.Always, stop);
        Close(true);
    }
}
