/*
 * Registers the answers for sharing, feedback, consent and settings. Sharing copies text to the
 * clipboard and confirms it with a toast, while the other requests open a SystemScreen or reply
 * directly. Add also starts the full-screen key, so it must run only once: with two listeners, one
 * key press would switch the mode twice and seem to do nothing.
 */
using Diorama;
using Ternalis.Desktop.Analytics;
using Ternalis.Desktop.Machine;
using Ternalis.Desktop.Screens;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Player;

internal static class PlayerAnswers
{
    // The desktop has no install referrer.
    private const int UnknownOrigin = -1;

    public static void Add(Installation installation, EventFile events)
    {
        Answer("isShowShare", () => true);
        Answer("shareText", (string title, string content, string url) => Copy(content));
        Answer("shareImage", (string title, string content, string url, string imgFile) => Copy(content));
        // The title stands in for empty content: title "Hi" with content "" copies "Hi".
        Answer("shareApp", (int Sharetype, string title, string content, string imgFile, string[] Args, int count) => Copy(content.Length > 0 ? content : title));
        Answer("gameShareDynamicLinks", (string aJson) => Copy(VyrSDK.Util.DataParse(aJson)["content"]));

        Answer("isShowFeedback", () => true);
        Answer("showFeedback", () => SystemScreen.Ask(new FeedbackBox(installation)).Watch("feedback"));
        Answer("isShowEvaluate", () => true);
        Answer("showEvaluate", () => DeviceToast.Show(Texts.Get("Thank you!")));
        Answer("getOrganicInstallStatic", () => UnknownOrigin);

        Answer("isRequestLocationInEeaOrUnknownStatic", () => true);
        Answer("showGDPRDialogStatic", () => SystemScreen.Ask(new ConsentBox(events)).Watch("consent"));

        Answer("isShowMoreSettingStatic", () => true);
        // The game goes on behind this page, so that a new volume can be heard while the slider
        // moves.
        Answer("startSettingStatic", (string pageTitle) => SystemScreen.Ask(new MoreSettings(), stopsGame: false).Watch("settings"));
        FullScreenKey.Listen();
    }

    private static void Copy(string text)
    {
        Device.Clipboard = text;
        DeviceToast.Show(Texts.Get("Copied"));
    }
}
