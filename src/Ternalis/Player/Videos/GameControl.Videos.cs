/*
 * Maps props and gifts to the ids of their videos, and pays out the coins for a watched one: the
 * view is counted, the amount drawn and given, and then the coins are animated.
 */
namespace Ternalis;

public sealed partial class GameControl
{
    private const int CoinsOfVideo = 8;

    // The keys are props or gifts, the values ids in VideoBtnConfig.
    public IReadOnlyDictionary<int, int> Prop_videoID_Dic { get; } = new Dictionary<int, int>(
    [
        .. HelperKind.All.Select(static kind => KeyValuePair.Create((int)kind.Prop, kind.Video)),
        .. HelperKind.All.Where(static kind => kind.Gift is not null).Select(static kind => KeyValuePair.Create(kind.GiftKey, kind.Gift!.Value.Video)),
    ])
    {
        // Set after the entries from HelperKind, so these would replace equal keys, whereas a
        // duplicate among the entries above throws.
        [20001] = 1021,
        [20002] = 1022,
    };

    public int GetLookVideoGetCoin()
    {
        Player.RandomLookVideoGetCoinNum([Settings.VideoCoinMin, Settings.VideoCoinMax]);
        return Player.LookVideoGetCoinNum;
    }

    public void LookVideoGetCoin()
    {
        Player.SetVideoLimit(VideoLimitType.AddCoin, 1, perDay: true);
        var amount = GetLookVideoGetCoin();
        Player.LookVideoGetCoinNum = 0;
        new Reward(PropType.Coin, amount).Give();
        // Asked after counting, so that the video that reaches the limit reports it.
        if (!Player.GetVideoLimit(VideoLimitType.AddCoin, perDay: true))
            ShopMessages.VideosUsedUp.Send();
        PlayCoinAni(CoinsOfVideo, amount);
    }
}
