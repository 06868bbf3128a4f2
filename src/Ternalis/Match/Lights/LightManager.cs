using Brevonet;
using Diorama.Drawing;
using Diorama.Scenes;

namespace Ternalis;

/// <summary>Lets 3D objects in front of windows shine while a window presents them.</summary>
public sealed class LightManager : Component
{
    private const float Shine = 1.2f;

    private static readonly string[] Openings = [GameEvent.OpenModelLight, GameEvent.OpenUILight];
    private static readonly string[] Closings = [GameEvent.CloseModelLight, GameEvent.CloseUILight];

    private float _usual;

    protected override void OnAdded()
    {
        _usual = Lighting.Ui.Power;
        foreach (var message in Openings)
            MsgDispatcher.AddEventListener(message, Open);
        foreach (var message in Closings)
            MsgDispatcher.AddEventListener(message, Close);
    }

    protected override void OnRemoved()
    {
        foreach (var message in Openings)
            MsgDispatcher.RemoveEventListener(message, Open);
        foreach (var message in Closings)
            MsgDispatcher.RemoveEventListener(message, Close);
    }

    private void Open(object[] args) => Lighting.Ui.Power = Shine;

    private void Close(object[] args) => Lighting.Ui.Power = _usual;
}
