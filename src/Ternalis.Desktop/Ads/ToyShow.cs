/*
 * Runs a show of five seconds and closes with true when it is over, or with false if the player
 * closes it early. OnFrame adds up the time played, which drives the countdown and the end. Beside
 * it, the routine Perform brings the dancers on stage and starts the confetti shortly before the
 * end.
 */
using Brevonet;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;
using Ternalis.Desktop.Screens;

namespace Ternalis.Desktop.Ads;

/// <summary>In place of a video, three toys dance. Watching to the end earns the reward.</summary>
internal sealed class ToyShow() : SystemScreen("ui/desktop/theatre")
{
    private const float Length = 5;
    private const float CurtainTime = 0.7f;

    // The visible part of the open curtain on each side, as a share of the width.
    private const float Gathered = 0.17f;

    private static readonly string[][] Casts =
    [
        ["animal_2", "toy_7", "animal_8"],
        ["animal_7", "space_4", "animal_11"],
        ["animal_3", "toy_1", "animal_4"],
        ["sea_2", "animal_5", "space_6"],
    ];

    /// <summary>
    /// Perform uses one index for a cast and its places, so there must be a place for each toy of a
    /// cast.
    /// </summary>
    private static readonly float[] Places = [-222, 0, 222];

    private Gauge _ring = null!;
    private Label _seconds = null!;
    private Label _countdown = null!;
    private float _played;

    protected override void OnAdded()
    {
        _ring = Root.Named<Gauge>("Time")!;
        _seconds = Root.Named<Label>("Seconds")!;
        _countdown = Root.Named<Label>("Countdown")!;
        var close = Root.Named<Button>("BtnClose")!;
        close.Clicked += () => Close(false);
        close.TakesFocus = false; // Enter would press the only button, and lose the reward
        ShowTime();
        foreach (var curtain in (ReadOnlySpan<string>)["CurtainLeft", "CurtainRight"])
            Root.Named<UiNode>(curtain)!.ScaleAxis(0, Gathered, CurtainTime).With(Ease.InOutSine).After(0.2f);
        Routine.Run(Perform, this);
    }

    protected override void OnFrame(float delta)
    {
        base.OnFrame(delta);
        _played += delta;
        ShowTime();
        if (_played >= Length)
            Close(true);
    }

    private async Task Perform(CancellationToken stop)
    {
        var template = Root.Named<UiNode>("Dancer")!;
        var cast = Casts[Random.Shared.Next(Casts.Length)];
        // Each dancer waits until those before it have loaded and entered.
        for (var i = 0; i < cast.Length; i++)
            await Enter(template, cast[i], Places[i], i, stop);
        // The confetti starts 1.2 seconds before the end. Subtracting the time played makes up for
        // slow loading: after 0.3 seconds of it, 3.5 remain to wait.
        await Wait.Seconds(Length - 1.2f - _played, TimeKind.Always, stop);
        Root.Named<Node>("Confetti")!.First<Particles>()!.Play();
    }

    private static async Task Enter(UiNode template, string toy, float place, int number, CancellationToken stop)
    {
        var dancer = (UiNode)template.Duplicate();
        dancer.Spot = template.Spot with { X = place };
        var box = dancer.Named<ModelBox>("Toy")!;
        // WaitAsync ends only the waiting when stop is cancelled, and then no dancer is added to a
        // closed page.
        box.Show(await Assets.Load<Template>($"prefabs/{toy}").WaitAsync(stop));
        // The middle dancer, number 1, starts half a beat late; 0 and 2 have no delay.
        dancer.Add(new Dancing(box, dancer.Named<UiNode>("Shadow")!, late: number % 2 * 0.5f));
    }

    private void ShowTime()
    {
        // Rounds up, so 4.2 seconds left show as 5, and 0 appears only at the end.
        var left = $"{(int)MathF.Ceiling(Math.Max(0, Length - _played))}";
        _ring.Value = _played / Length;
        // The number changes about once a second; in the frames between, only the gauge needs an
        // update.
        if (_seconds.Text == left)
            return;
        _seconds.Text = left;
        _countdown.Text = Texts.Get("Video.Text").Replace("XX", left);
    }
}
