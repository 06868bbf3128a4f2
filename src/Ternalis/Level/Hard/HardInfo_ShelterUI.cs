namespace Ternalis.UI.MainMenu;

/// <summary>Explains the cloud that hides a part of the board.</summary>
public sealed class HardInfo_ShelterUI : HardInfoUI
{
    public static void Open() => Show<HardInfo_ShelterUI>([]);
}
