/*
 * Answers the game's calls for ads within lists. The pictures go into one list that the answers
 * share, and the index of a picture is the handle by which the game later hides or removes it.
 * Place converts the game's pixel rectangle to the system layer.
 */
using System.Numerics;
using Diorama;
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;
using static VyrSDK.AndroidClass;

namespace Ternalis.Desktop.Ads;

/// <summary>Puts a picture of a toy over each advertising space in a list.</summary>
internal static class FeedPictures
{
    private const int PictureWithFooter = 3;
    private const int Missing = -1;

    public static void Add()
    {
        var shown = new List<UiNode>();
        Answer("getAdsStatusStatic", (int scene, int id) => PictureWithFooter);
        Answer("showAdsStatic", (int scene, int id, int[] rootRect, int[] pictureRect, int[] footerRect, int[] titleColor, int[] actionBackgroundColor, int[] actionColor) =>
        {
            if (Assets.Now<Template>("ui/desktop/feed") is not { } template)
                return Missing;
            shown.Add(Place((UiNode)template.Create(UiRoot.Of(UiLayer.System)), rootRect));
            // A destroyed picture keeps its entry, since removing it would shift the handles of
            // later ones.
            return shown.Count - 1;
        });
        // An unknown index, such as Missing, finds null and does nothing.
        Answer("removeAdsWidgetStatic", (int index) => shown.ElementAtOrDefault(index)?.Destroy());
        Answer("setAdsVisibleStatic", (int index, bool visible) => { shown.ElementAtOrDefault(index)?.Active = visible; });
    }

    // The rectangle is left, top, width and height in pixels, from the upper left corner.
    private static UiNode Place(UiNode picture, int[] rect)
    {
        var layer = UiRoot.Of(UiLayer.System);
        // Turns y around to count from the bottom: in a window 1000 high, top 100 and height 200
        // give 800.
        var middle = new Vector2(rect[0] + rect[2] / 2f, View.WindowSize.Y - rect[1] - rect[3] / 2f);
        picture.Size = new Vector2(rect[2], rect[3]) / View.PixelsPerUnit;
        picture.Spot = layer.FromScreen(middle);
        return picture;
    }
}
