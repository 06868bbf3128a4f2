/*
 * Answers the game's calls about advertisements and reports back through SDKMessage. Showing a
 * video or an interstitial opens a SystemScreen without blocking the call, and messages tell the
 * game the result and the end. Whether ads are removed is kept in the installation record, while
 * the settings decide on interstitials and feed pictures.
 */
using Diorama;
using Ternalis.Desktop.Machine;
using Ternalis.Desktop.Screens;
using VyrSDK;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Ads;

/// <summary>Instead of advertisements, toys perform on a small stage.</summary>
internal static class AdsAnswers
{
    private const int Removed = 1;

    public static void Add(Installation installation, Settings settings)
    {
        Answer("isShowVideoStatic", () => true);
        Answer("isVideoReadyStatic", () => true);
        Answer("isCustomVideoReadyStatic", (int flag) => true);
        Answer("getVideoStatus", () => 2);
        Answer("showVideoStatic", (int flag) => ShowVideo(flag).Watch("video"));

        Answer("isInterstitialReadyStatic", (string game, string mtype) => settings.Interstitials);
        Answer("showInterstitialStatic", (string game) => ShowInterstitial(settings.Interstitials).Watch("interstitial"));
        Answer("showInterstitialResult", (string game, string interName, string mtype) =>
        {
            // Runs up to its first await before the return below, so the result message is sent
            // before the call gets its answer.
            ShowInterstitial(settings.Interstitials).Watch("interstitial");
            return settings.Interstitials;
        });

        if (settings.FeedAds)
            FeedPictures.Add();
        View.Resized += static () => SDKMessage.Send("notifyScreenSizeChanged");

        Answer("getRemoveAdsState", () => installation.Record.AdsRemoved);
        Answer("isOpenRemoveAds", () => installation.Record.AdsRemoved == Removed);
        Answer("setRemoveAdsStatic", () => installation.Change(record => record.AdsRemoved = Removed));
        Answer("setRestoreAdsStatic", () => installation.Change(record => record.AdsRemoved = 0));
    }

    public static void TellReady() => SDKMessage.Send("setVideoButtonStatus", """{"status":"2"}""");

    private static async Task ShowVideo(int flag)
    {
        var isWatched = false;
        try
        {
            isWatched = await SystemScreen.Ask(new ToyShow());
        }
        finally
        {
            // Sent in finally, so the game hears about the end even if the show throws. The result
            // is then 1, as after closing early; 0 means watched to the end. The flag goes back as
            // it came.
            SDKMessage.Send("afterVideo", $$"""{"videoFlag":"{{flag}}","result":"{{(isWatched ? 0 : 1)}}"}""");
            TellReady();
        }
    }

    private static async Task ShowInterstitial(bool isWanted)
    {
        // If interstitials are off, the game gets result 0 and no close message follows.
        SDKMessage.Send("showInterstitialResult", $$"""{"result":"{{(isWanted ? 1 : 0)}}"}""");
        if (!isWanted)
            return;
        await SystemScreen.Ask(new Intermission());
        SDKMessage.Send("showInterstitialClose");
    }
}
