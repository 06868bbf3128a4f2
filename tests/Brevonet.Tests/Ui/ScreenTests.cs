/*
 * Resizes the screen and checks how the margin for a notch and three camera components respond.
 * The clock moves after a resize and after a component is added, so that both have taken effect
 * before the values are read.
 */
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Tools;
using Diorama.Ui;

namespace Brevonet.Tests.Ui;

public sealed class ScreenTests
{
    [Theory]
    [InlineData(1080, 2340, 85)]
    [InlineData(1080, 2160, 0)]
    public void Only_very_long_screens_have_a_notch(int width, int height, float notch)
    {
        using var game = UiGame.Start();
        Assert.True(AppSetting.IsPortrait);
        Pilot.Resize(width, height);
        TestGame.Advance(0.1);
        AdaptiveBangs.HasNotch = true;
        var bar = new UiNode();
        bar.Stretch();
        bar.Add(new AdaptiveBangs { IsNeedAdaptiveBangs = true });
        TestGame.Advance(0.1);
        // This setting is static, so it is put back before the check, which throws if it fails.
        AdaptiveBangs.HasNotch = false;
        Assert.Equal((notch, -notch, 0), (AppSetting.BangsPixel, bar.Offsets.Top, bar.Offsets.Bottom));
    }

    [Theory]
    [InlineData(1080, 2340, 7.8f, 7.8f, 7.8f)]
    [InlineData(1080, 1920, 6.4f, 6.4f, 6.4f)]
    public void Cameras_show_the_whole_width_on_long_screens(int width, int height, float adjusted, float fitted, float controlled)
    {
        using var game = UiGame.Start();
        Pilot.Resize(width, height);
        TestGame.Advance(0.1);
        // Select is lazy: the cameras are made one after another when the check below reads the
        // sizes, while the game is still running.
        var sizes = new Component[] { new CameraAdjust(), new ScreenFitCamera(), new CameraControl() }.Select(fit =>
        {
            var camera = new Node().Add(new Camera { IsFlat = true, HalfHeight = 6.4f });
            camera.Node.Add(fit);
            TestGame.Advance(0.05);
            return MathF.Round(camera.HalfHeight, 2);
        });
        // The half width stays the same on both screens: 6.4 * 1080 / 1920 = 3.6 and 7.8 * 1080 /
        // 2340 = 3.6.
        Assert.Equal([adjusted, fitted, controlled], sizes);
    }
}
