using Brevonet;

namespace Ternalis;

/// <summary>Messages about toys that fall into the slot row and the cloud that covers a part of the board. Only some levels have them.</summary>
public static class RowMessages
{
    /// <summary>Requests the next toy to fall.</summary>
    public static readonly Message ChooseFalling = new(GameEvent.SetFallItem);

    /// <summary>Model of the next toy to fall, below "prefabs".</summary>
    public static readonly Message<string> WillFall = new(GameEvent.CreateFallModelOnUI);

    /// <summary>Seconds until it falls.</summary>
    public static readonly Message<int> FallTime = new(GameEvent.SetFallTimeTxt);

    /// <summary>Sent a second before it falls.</summary>
    public static readonly Message FlashLight = new(GameEvent.SetUILightFlash);

    public static readonly Message CloudComes = new(GameEvent.OpenShelter);
    public static readonly Message CloudLeaves = new(GameEvent.CloseShelter);

    /// <summary>Seconds until the cloud comes or leaves; negative if it won't come again.</summary>
    public static readonly Message<int> CloudTime = new(GameEvent.SetShelterTimeTxT);
}
