using Brevonet;

namespace Ternalis;

public static class AlbumMessages
{
    /// <summary>Sent when the tab bar opens or closes the album page.</summary>
    public static readonly Message PageOpened = new(GameEvent.OpenCollectAlbum);
    public static readonly Message PageClosed = new(GameEvent.CloseCollectAlbum);

    /// <summary>Shows or hides the 3D toys on all cards.</summary>
    public static readonly Message<bool> ShowModels = new(GameEvent.SetCardPanel);

    /// <summary>Scrolls the cards by a fraction of their total length. Positive values scroll up.</summary>
    public static readonly Message<float> ScrollBy = new(GameEvent.ChangeCardAlbumPos);

    public static readonly Message RewardSeen = new(GameEvent.CloseCommonRewardUI);
}
