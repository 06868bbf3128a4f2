using System.Numerics;
using System.Runtime.CompilerServices;
using Diorama;
using Diorama.Content;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

public static partial class UIExtension
{
    // The last sprite requested for each picture. Earlier requests that finish later are ignored.
    private static readonly ConditionalWeakTable<Picture, string> Wanted = [];

    public delegate void PointerDataArgDelegate(object? arg, PointerEvent data);

    public static void AddClick(this Button button, Action action) => button.Clicked += () =>
    {
        Guard.Run(action, button.Name);
        MsgDispatcher.SendMessage(GlobalEventType.GF_UIButtonClick, button);
    };

    /// <summary>Replaces the element's last click listener, except on a button.</summary>
    public static void AddClick(this UiNode element, Action action)
    {
        if (element is Button button)
            button.AddClick(action);
        else
            EventListener.Get(element).onClick = _ => action();
    }

    /// <summary>Replaces the element's last click listener. A button's own listeners run as well.</summary>
    public static void AddClick(this UiNode element, PointerDataArgDelegate action, object? arg) => EventListener.Get(element).onClick = data => action(arg, data);

    public static void AddClick<T1>(this UiNode element, Action<T1> action, T1 first) => EventListener.Get(element).onClick = _ => action(first);

    public static void AddClick<T1, T2>(this UiNode element, Action<T1, T2> action, T1 first, T2 second) =>
        EventListener.Get(element).onClick = _ => action(first, second);

    public static void AddEnter(this UiNode element, Action action) => EventListener.Get(element).onEnter = _ => action();

    public static void AddExit(this UiNode element, Action action) => EventListener.Get(element).onExit = _ => action();

    public static void AddDown(this UiNode element, Action action) => EventListener.Get(element).onDown = _ => action();

    public static void AddUp(this UiNode element, Action action) => EventListener.Get(element).onUp = _ => action();

    public static void AddDragEnd(this UiNode element, Action action) => DragEventListener.Get(element, null).onEndDrag = _ => action();

    public static void AddChange(this Toggle toggle, Action<bool, Toggle> action) => toggle.Changed += (it, isOn) => action(isOn, it);

    public static void AddChange(this DropDown list, Action<int> action) => list.Changed += action;

    public static void AddChange(this ScrollBox view, Action<Vector2> action) => view.Moved += () => action(view.Scrolled);

    public static void AddChange(this Slider slider, Action<float> action) => slider.Changed += action;

    public static void AddChange(this TextField field, Action<string> action) => field.Changed += action;

    public static Vector2[] CornersOnScreen(UiNode element)
    {
        var rect = element.Rect;
        var (left, bottom, right, top) = (rect.X, rect.Y, rect.X + rect.Width, rect.Y + rect.Height);
        return [.. new Vector2[] { new(left, top), new(left, bottom), new(right, top), new(right, bottom) }.Select(corner => element.ToScreen(corner))];
    }

    public static void SetSprite(this Picture? picture, string spriteName, string uiAtlas, bool autoSetSize = false)
    {
        if (picture.OrNull() is null)
            return;

        var wanted = $"{uiAtlas}/{spriteName}";
        Wanted.AddOrUpdate(picture!, wanted);
        ResLoadHelper.LoadAssetNow($"{AppSetting.UIAtlasDir}{uiAtlas}.spriteatlas", info =>
        {
            if (info.mainObject is Atlas atlas)
                Show(picture!, wanted, atlas.Get(spriteName), autoSetSize);
            else
                CLog.Warning($"图集[{uiAtlas}]加载失败");
        });
    }

    public static void SetSpriteNow(this Picture? picture, string spriteName, string uiAtlas, bool autoSetSize = false) =>
        picture.SetSprite(spriteName, uiAtlas, autoSetSize);

    public static void SetSpriteImage(this Figure? figure, string spriteName, string uiAtlas)
    {
        if (figure.OrNull() is not null)
            Load().Watch(spriteName);

        async Task Load()
        {
            if (await LoadHelper.LoadTexture2DForAtlas(uiAtlas, spriteName) is not { } texture)
                CLog.Warning($"图集[{uiAtlas}]加载失败");
            else if (figure!.IsAlive)
                figure.Material = new Material(spriteName) { Shading = Shading.Flat, Texture = texture, SeeThrough = true };
        }
    }

    /// <summary>Shows a single picture from "textures/".</summary>
    public static void SetTexturesSprite(this Picture? picture, string name, bool autoSetSize = false) => ShowLater(picture, name, LoadHelper.LoadSprite, autoSetSize).Watch(name);

    /// <summary>Shows a picture by the full path of its pack.</summary>
    public static void SetTexturesSpriteForAll(this Picture? picture, string path, bool autoSetSize = false) =>
        ShowLater(picture, path, LoadHelper.LoadSpriteForAll, autoSetSize).Watch(path);

    public static void SetTextures(this Picture? picture, string imgName) => picture.SetTexturesAwait(imgName).Watch(imgName);

    public static async Task SetTexturesAwait(this Picture? picture, string imgName)
    {
        if (picture.OrNull() is null)
            return;
        Wanted.AddOrUpdate(picture!, imgName);
        var texture = await LoadHelper.LoadTexture(imgName); // null: the picture shows nothing
        Show(picture!, imgName, texture is null ? null : new Sprite(texture, new Area(0, 0, texture.Width, texture.Height), new(0.5f)), autoSetSize: false);
    }

    public static void Dispose<T>(this List<T> items) where T : BaseItem
    {
        foreach (var item in items)
            item.Dispose();
        items.Clear();
    }

    private static async Task ShowLater(Picture? picture, string name, Func<string, Task<Sprite?>> load, bool autoSetSize)
    {
        if (picture.OrNull() is null)
            return;
        Wanted.AddOrUpdate(picture!, name);
        if (await load(name) is { } sprite)
            Show(picture!, name, sprite, autoSetSize);
        else
            CLog.Error($"图片加载失败[{name}]");
    }

    private static void Show(Picture picture, string wanted, Sprite? sprite, bool autoSetSize)
    {
        if (!picture.IsAlive || !Wanted.TryGetValue(picture, out var last) || last != wanted)
            return;
        picture.Sprite = sprite;
        if (autoSetSize && sprite is not null)
            picture.UseSpriteSize();
    }
}
