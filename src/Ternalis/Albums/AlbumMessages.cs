using Brevonet;

namespace Ternalis;

/// <summary>What the album hears and tells.</summary>
public static class AlbumMessages
{
    /// <summary>The tab bar shows the album's page, or puts it aside.</summary>
    public static readonly Message PageOpened = new(GameEvent.OpenCollectAlbum);
    public static readonly Message PageClosed = new(GameEvent.CloseCollectAlbum);

    /// <summary>Shows or hides the toys on all cards.</summary>
    public static readonly Message<bool> ShowModels = new(GameEvent.SetCardPanel);

    /// <summary>Scrolls the cards on by a share of their length, upwards above 0.</summary>
    public static readonly Message<float> ScrollBy = new(GameEvent.ChangeCardAlbumPos);

    public static readonly Message RewardSeen = new(GameEvent.CloseCommonRewardUI);
}
