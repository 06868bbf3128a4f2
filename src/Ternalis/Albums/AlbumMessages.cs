using Brevonet;

namespace Ternalis;

public static class AlbumMessages
{
    public static readonly Message PageOpened = new(GameEvent.OpenCollectAlbum);
    public static readonly Message PageClosed = new(GameEvent.CloseCollectAlbum);

    public static readonly Message<bool> ShowModels = new(GameEvent.SetCardPanel); // the 3D toys on all cards
    public static readonly Message<float> ScrollBy = new(GameEvent.ChangeCardAlbumPos); // by a fraction of the total length; positive values scroll up
    public static readonly Message RewardSeen = new(GameEvent.CloseCommonRewardUI);
}
