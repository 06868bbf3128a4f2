/*
 * Wraps game events as the messages that LightManager listens to: the model and window pairs
 * switch the bright light, RingOff also restores the usual one, and the camera pair toggles the
 * gift camera.
 */
using Brevonet;

namespace Ternalis;

public static class LightMessages
{
    public static readonly Message ModelOn = new(GameEvent.OpenModelLight);
    public static readonly Message ModelOff = new(GameEvent.CloseModelLight);
    public static readonly Message WindowOn = new(GameEvent.OpenUILight);
    public static readonly Message WindowOff = new(GameEvent.CloseUILight);
    public static readonly Message RingOff = new(GameEvent.ChangeRing);
    public static readonly Message CameraOn = new(GameEvent.OpenGiftCamera);
    public static readonly Message CameraOff = new(GameEvent.CloseGiftCamera);
}
