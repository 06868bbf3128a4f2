using Diorama.Content;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

/// <summary>Helpers for elements in windows from packages. Buttons use <see cref="UIExtension.AddClick(Button, Action)"/>.</summary>
public static class FUIExtension
{
    /// <summary>Adds a click listener. Not an extension method, because <see cref="UIExtension.AddClick(UiNode, Action)"/> replaces the existing listeners instead.</summary>
    public static void AddClick(UiNode element, Action action) => element.Clicked += action;

    public static void AddClick(this UiNode element, Action<PointerEvent> action) => element.Clicked += () => action(PointerEvent.Click(element));

    /// <summary>Sets the function that fills the rows, replacing the previous one.</summary>
    public static void AddItemRender(this RowList list, Action<int, UiNode> render) => list.Render = render;

    /// <summary>Shows a picture from a loaded atlas.</summary>
    public static void SetIconWithTeture(this Picture picture, ResourcesInfo atlas, string name) => picture.Sprite = (atlas.mainObject as Atlas)?.Get(name);

    /// <summary>Shows a picture from a package.</summary>
    public static void SetUrl(this Picture picture, string pkgName, string resName) => picture.SetTexturesSpriteForAll($"toolkit/{pkgName}/{resName}.png");

    public static bool IsNull(this UiNode? element) => element.OrNull() is null;
}
