using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Lets 3D objects in front of windows shine while a window presents them.</summary>
public sealed class LightManager : Component
{
    private const float Shine = 1.2f;

    private static readonly Message[] Openings = [new(GameEvent.OpenModelLight), new(GameEvent.OpenUILight)];
    private static readonly Message[] Closings = [new(GameEvent.CloseModelLight), new(GameEvent.CloseUILight)];

    private float _usual;

    protected override void OnAdded()
    {
        _usual = Lighting.Ui.Power;
        foreach (var message in Openings)
            this.Listen(message, () => Lighting.Ui.Power = Shine);
        foreach (var message in Closings)
            this.Listen(message, () => Lighting.Ui.Power = _usual);
    }
}
