using Brevonet;

namespace Ternalis;

// Only some levels have toys that fall into the slot row, or a cloud that covers a part of the board.
public static class RowMessages
{
    public static readonly Message ChooseFalling = new(GameEvent.SetFallItem);
    public static readonly Message<string> WillFall = new(GameEvent.CreateFallModelOnUI); // its model, below "prefabs"
    public static readonly Message<int> FallTime = new(GameEvent.SetFallTimeTxt); // seconds until it falls
    public static readonly Message FlashLight = new(GameEvent.SetUILightFlash);
    public static readonly Message CloudComes = new(GameEvent.OpenShelter);
    public static readonly Message CloudLeaves = new(GameEvent.CloseShelter);
    public static readonly Message<int> CloudTime = new(GameEvent.SetShelterTimeTxT); // seconds until it comes or leaves; negative after the last one
}
