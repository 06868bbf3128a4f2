/*
 * Places an advertisement drawn by the device over a space in a list. ShowFeed asks for the
 * status, lets the FeedPlace arrange its elements, measures them and passes rectangles and colours
 * to the native side, whose answer is kept in _feed. Removal, the game-over callback and the
 * reaction to a new window size rely on that index and on _feedPlace, the place used last. New
 * colours count from the next showing, as they are passed only then.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace VyrSDK;

// Advertisements between the rows of a list.
public sealed partial class AdsManager
{
    public const string FeedLayout = "ui/brevonet/feedplace"; // a row with space for an advertisement

    private const int FeedId = 99;
    private const int FeedScene = 2;
    /// <summary>
    /// The checks here test for values below 0, so a negative answer from the native side counts as
    /// no advertisement too.
    /// </summary>
    private const int NoFeed = -1;
    private const float ResizeDelay = 0.2f;

    private readonly int[] _titleColor = new int[3]; // red, green and blue, from 0 to 255
    private readonly int[] _actionBackgroundColor = new int[3];
    private readonly int[] _actionColor = new int[3];

    /// <summary>
    /// This stays set after a removal, so whether there is something to remove is judged by _feed.
    /// </summary>
    private FeedPlace? _feedPlace;
    private int _feed = NoFeed;

    /// <returns>0: none; 1: a picture; 2: a picture with a footer; 3: both with a title.</returns>
    public int GetAdsStatusStatic(int scene, int id) => Native.Ask<int, int, int>("getAdsStatusStatic", scene, id);

    /// <summary>Rectangles are left, top, width and height in pixels. Picture and footer are relative to the root.</summary>
    public int ShowAdsStatic(int scene, int id, int[] rootRect, int[] pictureRect, int[] footerRect, int[] titleColor, int[] actionBackgroundColor, int[] actionColor) =>
        Native.Ask<int, int, int[], int[], int[], int[], int[], int[], int>(
            "showAdsStatic", scene, id, rootRect, pictureRect, footerRect, titleColor, actionBackgroundColor, actionColor);

    public void RemoveAdsWidgetStatic(int index) => Native.Tell("removeAdsWidgetStatic", index);
    public void SetAdsVisibleStatic(int index, bool visible) => Native.Tell("setAdsVisibleStatic", index, visible);

    public void SetInformationFlowUIColor(
        int titleColorR, int titleColorG, int titleColorB,
        int actionBackgroundColorR, int actionBackgroundColorG, int actionBackgroundColorB,
        int actionColorR, int actionColorG, int actionColorB)
    {
        (_titleColor[0], _titleColor[1], _titleColor[2]) = (titleColorR, titleColorG, titleColorB);
        (_actionBackgroundColor[0], _actionBackgroundColor[1], _actionBackgroundColor[2]) = (actionBackgroundColorR, actionBackgroundColorG, actionBackgroundColorB);
        (_actionColor[0], _actionColor[1], _actionColor[2]) = (actionColorR, actionColorG, actionColorB);
    }

    /// <param name="InformationFlowRoot">Must have the elements "PictureRect" and "FooterRect"; "PictureMask" and "SnowflakeImg" are optional.</param>
    public int ShowInformationFlow(UiNode InformationFlowRoot) => ShowFeed(new FeedPlace(InformationFlowRoot, isWhole: false), FeedScene);

    public int ShowInformationFlowNew(UiNode InformationFlowRoot, int SceneId) => ShowFeed(new FeedPlace(InformationFlowRoot, isWhole: true), SceneId);

    public void RemoveInformationFlow(int id)
    {
        // ShowFeed returns a negative id if there was nothing to show, so callers can pass its
        // result on without testing it.
        if (id < 0)
            return;
        CLog.AdsLog($"Ads:InformationFlow====移除信息流[{_feed}]");
        RemoveAdsWidgetStatic(_feed); // the only one, whatever the id
        _feed = NoFeed;
    }

    // The device measures from the top left of the window, the corners from its bottom left.
    public int[] CalculationPlatformRect(Vector2 topLeft, Vector2 bottomLeft, Vector2 topRight, Vector2 bottomRight) =>
        [(int)topLeft.X, (int)(View.WindowSize.Y - topLeft.Y), (int)(topRight.X - topLeft.X), (int)(topLeft.Y - bottomLeft.Y)];

    public void requestGameOverBigAdsCallback(string data)
    {
        CLog.AdsLog($"Ads:requestGameOverBigAdsCallback{data}");
        if (_feed < 0)
        {
            CLog.AdsLog("Ads:请求移除信息流失败，信息流ID为小于0");
            return;
        }
        // Unless the result is Full, the advertisement stays and only the snow is hidden.
        if (Util.DataParse(data).Number("result") != FeedPlace.Full)
        {
            _feedPlace?.HideSnow();
            return;
        }
        // Status 0 arranges the place as if no advertisement were available.
        _feedPlace?.Prepare(0);
        RemoveAdsWidgetStatic(_feed);
    }

    public void NotifyScreenSizeChanged()
    {
        if (_feed < 0 || _feedPlace?.Root.OrNull() is not { } place)
        {
            CLog.AdsLog("Ads:InformationFlow====信息流还没有显示，不用处理分辨率变化导致信息流错位问题");
            return;
        }
        // The device got fixed pixel rectangles when the advertisement was shown. After a change
        // of size they no longer fit the place, so it is removed and shown again, which measures
        // the place anew.
        Routine.Run(async stop =>
        {
            await Wait.Seconds(ResizeDelay, TimeKind.Game, stop);
            // The game may have removed it meanwhile.
            if (_feed < 0)
                return;
            CLog.AdsLog($"Ads:InformationFlow====屏幕分辨率发生变化,关闭信息流。重新打开一次 Screen.height[{View.WindowSize.Y}] Screen.width[{View.WindowSize.X}]");
            RemoveInformationFlow(_feed);
            ShowInformationFlow(place);
        }, place);
    }

    private int ShowFeed(FeedPlace place, int scene)
    {
        // The place is stored before the status is known, so it is replaced even if nothing can be
        // shown.
        _feedPlace = place;
        var status = GetAdsStatusStatic(scene, FeedId);
        // If advertisements are turned off, status 0 overrides the device's answer, and the code
        // below then empties the place and shows nothing.
        if (IsOpenRemoveAds_Override())
        {
            if (place.IsWhole) // ShowInformationFlow doesn't log this
                CLog.AdsLog("Ads:去除广告，信息流状态设置成0");
            status = 0;
        }
        CLog.AdsLog($"Ads:信息流状态====={status}");
        // This must come before the measuring below, since arranging the elements can change their
        // rectangles. It also runs for status 0, so that the place reacts to having no
        // advertisement.
        place.Prepare(status);
        if (status == 0)
            return NoFeed;

        var root = RectOf(place.Root);
        return _feed = ShowAdsStatic(scene, FeedId, root, Within(root, place.Picture), Within(root, place.Footer), _titleColor, _actionBackgroundColor, _actionColor);
    }

    private int[] RectOf(UiNode node)
    {
        var corners = UIExtension.CornersOnScreen(node);
        // The order is top left, bottom left, top right, bottom right. In a window 1000 high, the
        // corners (100, 900), (100, 700) and (500, 900) give left 100, top 100, width 400 and
        // height 200.
        return CalculationPlatformRect(corners[0], corners[1], corners[2], corners[3]);
    }

    private int[] Within(int[] root, UiNode part)
    {
        var rect = RectOf(part);
        // Only left and top are shifted. With the root at 100, 100, a part at 120, 150 that
        // measures 300 by 80 becomes 20, 50, 300, 80.
        return [rect[0] - root[0], rect[1] - root[1], rect[2], rect[3]];
    }
}
