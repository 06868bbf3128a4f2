using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

// The appearance and position of elements. The methods for pictures don't affect child elements.
public static partial class UIExtension
{
    private const float UsualBrightness = 1.5f;
    private const float LeastHitAlpha = 0.3f;

    public static void SetGray(this UiNode element, bool gray) => Dress<UiNode>(element, gray ? Look.Grey : Look.Plain);

    public static void SetGray(this Picture picture, bool gray) => picture.OwnLook = gray ? Look.Grey : Look.Plain;

    public static void SetGray(this Button button, bool gray) => Dress<Picture>(button, gray ? Look.Grey : Look.Plain);

    public static void SetGrayByUIMark(this UiNode element, bool mark) => element.SetGray(mark);

    public static void SetGrayByUIMark(this Picture picture, bool mark) => picture.SetGray(mark);

    public static void SetGrayButton(this Button button, bool gray) { } // disabled buttons are always grey

    public static void SetLight(this Picture picture, bool light, float brightness = UsualBrightness)
    {
        picture.OwnLook = light ? Look.Bright : Look.Plain;
        if (light)
            UiRoot.Brightness = brightness; // of all highlighted elements, not only of this picture
    }

    public static void SetLight(this Button button, bool light)
    {
        Dress<Picture>(button, light ? Look.Bright : Look.Plain);
        if (light)
            UiRoot.Brightness = UsualBrightness;
    }

    public static void CloseAllLight(this Picture picture) => picture.OwnLook = Look.Plain;

    public static void Setflash(this Picture picture, bool flash) => picture.OwnLook = flash ? Look.Flash : Look.Plain;

    public static void Setflash(this Button button, bool flash) => Dress<Picture>(button, flash ? Look.Flash : Look.Plain);

    public static void AlphaUnClick(this Button button) => button.HitAlpha = LeastHitAlpha; // taps on transparent parts reach the elements below

    public static void SetAlpha<T>(this T element, float alpha) where T : UiNode => element.Color = element.Color with { A = alpha };

    public static void SetDefultFont(this Label text) { } // all texts use the game's font

    public static List<Node> GetChildrenTransform(this Node node) => [.. node.Children];

    /// <summary>Top left, bottom left, top right and bottom right, as seen by the camera and as if the pivot were in the centre.</summary>
    public static Vector2[] GetRect4ScreenPointPoint(this UiNode element, Camera camera)
    {
        var half = element.Size / 2;
        return Array.ConvertAll([new(-half.X, half.Y), -half, half, new Vector2(half.X, -half.Y)], corner =>
        {
            var screen = camera.ToScreen(element.ToWorld(new Vector3(corner, 0)) with { Z = 0 });
            return new Vector2(screen.X, screen.Y);
        });
    }

    // Each element gets its own look, so that the last call for it counts. A model follows the look of its box.
    private static void Dress<T>(UiNode group, Look look) where T : UiNode
    {
        foreach (var element in group.All<T>(inactive: true))
            (element.Look, element.OwnLook) = (element is ModelBox ? look : Look.Plain, look);
    }
}
