using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>How windows of packages wire their elements. Buttons have <see cref="UIExtension.AddClick(Button, Action)"/> as everywhere.</summary>
public static class FUIExtension
{
    /// <summary>Adds an action to those that the element has. It is no extension: <see cref="UIExtension.AddClick(UiNode, Action)"/> replaces them.</summary>
    public static void AddClick(UiNode element, Action action) => element.Clicked += action;

    public static void AddClick(this UiNode element, Action<PointerEvent> action) => element.Clicked += () => action(PointerEvent.Click(element));

    /// <summary>What fills the rows of the list, in place of what did so before.</summary>
    public static void AddItemRender(this RowList list, Action<int, UiNode> render) => list.Render = render;

    /// <summary>Shows a picture of the atlas that a request has brought.</summary>
    public static void SetIconWithTeture(this Picture picture, ResourcesInfo atlas, string name) => picture.Sprite = (atlas.mainObject as Atlas)?.Get(name);

    /// <summary>Shows a picture of a package.</summary>
    public static void SetUrl(this Picture picture, string pkgName, string resName) => picture.SetTexturesSpriteForAll($"toolkit/{pkgName}/{resName}.png");

    public static bool IsNull(this UiNode? element) => element.OrNull() is null;
}
