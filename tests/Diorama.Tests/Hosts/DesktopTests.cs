using System.Numerics;
using Diorama.Motion;
using Diorama.Tools;
using Diorama.Ui;
using Testing;

namespace Diorama.Tests.Hosts;

public sealed class DesktopTests
{
    [Fact]
    public void The_window_shows_the_game_takes_taps_and_closes()
    {
        using var folder = new TestFolder();
        var taps = 0;
        var size = Vector2.Zero;
        var quits = 0;
        using (App.Start(new AppOptions { Name = "test", DataFolder = folder.Path }, () => Routine.Run(async _ =>
        {
            App.Quitting += () => quits++;
            Routine.Run(async stop =>
            {
                await Wait.Seconds(30, stop: stop);
                App.Quit();
            });
            var button = new Button("button") { Size = new Vector2(300) };
            button.Clicked += () => taps++;
            Pilot.Resize(300, 600);
            await Wait.Until(() => View.WindowSize.X == 300);
            await Pilot.Tap(button);
            Assert.True(Pilot.Shot(folder["shot.png"]));
            size = new Vector2(View.Width, View.Height);
            App.Quit();
        })))
        {
            App.Run();
        }

        Assert.Equal((1, 1, new Vector2(300, 600)), (taps, quits, size));
        Assert.True(new FileInfo(folder["shot.png"]).Length > 0);
    }
}
