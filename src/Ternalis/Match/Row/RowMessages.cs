using Brevonet;

namespace Ternalis;

/// <summary>What happens to the row and the board by itself: in some levels objects fall into the row, in others a cloud covers a part of the board.</summary>
public static class RowMessages
{
    /// <summary>Asks for an object of the board that will fall next.</summary>
    public static readonly Message ChooseFalling = new(GameEvent.SetFallItem);

    /// <summary>The model of the object that will fall next, below "prefabs".</summary>
    public static readonly Message<string> WillFall = new(GameEvent.CreateFallModelOnUI);

    /// <summary>Seconds until it falls.</summary>
    public static readonly Message<int> FallTime = new(GameEvent.SetFallTimeTxt);

    /// <summary>It falls in a second.</summary>
    public static readonly Message FlashLight = new(GameEvent.SetUILightFlash);

    public static readonly Message CloudComes = new(GameEvent.OpenShelter);
    public static readonly Message CloudLeaves = new(GameEvent.CloseShelter);

    /// <summary>Seconds until it comes or leaves; below zero when it comes no more.</summary>
    public static readonly Message<int> CloudTime = new(GameEvent.SetShelterTimeTxT);
}
