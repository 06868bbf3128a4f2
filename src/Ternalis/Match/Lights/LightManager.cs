using Brevonet;
using Diorama.Drawing;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Lights 3D objects in front of windows: brighter while a window presents them, and flashing as a warning.</summary>
public sealed class LightManager : Component
{
    private const float Shine = 1.2f, Dark = 0.5f;
    private const float FlashTime = 0.25f;

    private static readonly Message[] Openings = [LightMessages.ModelOn, LightMessages.WindowOn];
    private static readonly Message[] Closings = [LightMessages.ModelOff, LightMessages.WindowOff, LightMessages.RingOff];

    private float _usual;

    public bool modelLight { get; private set; }
    public LightSet uiLight => Lighting.Ui; // for all 3D objects in front of windows

    // Active only while a gift is shown. Null in the game's own scenes, which show gifts in the UI.
    public Node? giftCamera { get; set; }

    protected override void OnAdded()
    {
        _usual = uiLight.Power;
        foreach (var message in Openings)
            this.Listen(message, () => Switch(true));
        foreach (var message in Closings)
            this.Listen(message, () => Switch(false));
        this.Listen(LightMessages.CameraOn, () => giftCamera?.Active = true);
        this.Listen(LightMessages.CameraOff, () => giftCamera?.Active = false);
        this.Listen(RowMessages.FlashLight, Flash);
    }

    private void Switch(bool on)
    {
        modelLight = on;
        uiLight.Power = on ? Shine : _usual;
    }

    // Flashes twice, then restores the normal light.
    private void Flash() => new Timeline()
        .Add(Fade(uiLight.Power, Dark)).Add(Fade(Dark, Shine)).Add(Fade(Shine, Dark)).Add(Fade(Dark, Shine))
        .Call(() => Switch(modelLight))
        .OwnedBy(this);

    private Tween Fade(float from, float to) => Tweens.Number(from, to, FlashTime, power => uiLight.Power = power, this);
}
