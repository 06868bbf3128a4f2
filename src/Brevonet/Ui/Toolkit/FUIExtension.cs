/*
 * Small helpers for toolkit elements. Both AddClick overloads add to the listeners already there,
 * so calling one twice runs the action twice per click.
 */
using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

public static class FUIExtension
{
    // Not an extension method, because the one in UIExtension replaces the existing listeners instead.
    public static void AddClick(UiNode element, Action action) => element.Clicked += action;

    /// <summary>
    /// The lambda wraps the action, so the caller has no delegate with which to unsubscribe it
    /// later.
    /// </summary>
    public static void AddClick(this UiNode element, Action<PointerEvent> action) => element.Clicked += () => action(PointerEvent.Click(element));

    public static void AddItemRender(this RowList list, Action<int, UiNode> render) => list.Render = render;

    /// <summary>
    /// An asset that isn't an atlas clears the picture, as the cast then yields null.
    /// </summary>
    public static void SetIconWithTeture(this Picture picture, ResourcesInfo atlas, string name) => picture.Sprite = (atlas.mainObject as Atlas)?.Get(name);

    public static void SetUrl(this Picture picture, string pkgName, string resName) => picture.SetTexturesSpriteForAll($"toolkit/{pkgName}/{resName}.png");

    public static bool IsNull(this UiNode? element) => element.OrNull() is null;
}
