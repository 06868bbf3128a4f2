/*
 * Offers static helpers for ads, nodes, drawing order, curved paths, prop lists and coordinates.
 * They keep no state here: each call works on its arguments or passes them to the ads manager, the
 * node or the main camera.
 */
using System.Numerics;
using Diorama.Scenes;
using Diorama.Ui;
using VyrSDK;

namespace Ternalis;

// Members for outside callers. The game itself doesn't use them.
public static partial class GameHelper
{
    public static bool IsVideoReady => AdsManager.Instance.isVideoReady();

    public static void SetNodeVisible(Node node, bool visible, bool recursive)
    {
        node.Active = visible;
        if (recursive)
            foreach (var child in node.Children)
                SetNodeVisible(child, visible, true);
    }

    /// <summary>
    /// Only hides: a call with true has no effect.
    /// </summary>
    public static void SetBannerVisibile(bool visible)
    {
        if (!visible)
            AdsManager.Instance.HideBanner();
    }

    public static void SetCanvasComponentLayer(Node node, int layer) => node.SetLayerDeep(layer);

    /// <summary>
    /// Keeps the node's present layer and changes only the order within it. A node without a sort
    /// gets the layer UIMain.
    /// </summary>
    public static void SetCanvasComponentMaterialsRenderQueue(UiNode node, int queue) => node.Sort = new UiSort(node.Sort?.Layer ?? UiLayer.UIMain, queue);

    public static void SetToolkitComponentMaterialsRenderQueue(Picture image, int queue) => SetCanvasComponentMaterialsRenderQueue(image, queue);

    /// <summary>
    /// Returns count + 2 points, both ends included. From (0, 0) to (10, 0) with an angle of π/2,
    /// the bend is at (0, 10); a count of 3 uses t = 0.25, 0.5 and 0.75, and the middle point is
    /// (2.5, 5).
    /// </summary>
    public static Vector3[] CalcBezierPath(Vector3 start, Vector3 end, float angle, int count)
    {
        var direction = MathF.Atan2(end.Y - start.Y, end.X - start.X) + angle; // radians from the straight line
        var distance = Vector3.Distance(start, end);
        var bend = new Vector3(start.X + distance * MathF.Cos(direction), start.Y + distance * MathF.Sin(direction), 0);
        return [start, .. Enumerable.Range(1, count).Select(i => CalculateCubicBezierPoint(i / (count + 1f), start, bend, end)), end];
    }

    /// <summary>
    /// The curve is quadratic despite the name, with a single control point. The three weights add
    /// up to 1, so t = 0 gives the start and t = 1 the end.
    /// </summary>
    public static Vector3 CalculateCubicBezierPoint(float t, Vector3 start, Vector3 bend, Vector3 end) =>
        (1 - t) * (1 - t) * start + 2 * (1 - t) * t * bend + t * t * end;

    /// <summary>
    /// Changes target itself, or a new list if it is null, so callers should use the result. Counts
    /// of 2 and 3 for the same id become one entry with 5. An entry with a new id is added as it
    /// is, and later duplicates raise its count.
    /// </summary>
    public static List<PropBean> ConcatPropBeanList(List<PropBean>? target, IEnumerable<PropBean>? source)
    {
        target ??= [];
        foreach (var prop in source ?? [])
        {
            if (target.Find(other => other.PropID == prop.PropID) is { } same)
                same.PropCount += prop.PropCount;
            else
                target.Add(prop);
        }
        return target;
    }

    public static Vector2 ScreenPosToLocalPos(UiNode node, Vector2 screen) => node.FromScreen(screen);

    /// <summary>
    /// Gives the zero vector if there is no main camera.
    /// </summary>
    public static Vector3 LocalPosToScenePos(UiNode node) => GetMainCamera()?.ToWorld(new Vector3(node.ToScreen(), 1)) ?? default; // one unit in front of the camera
}
