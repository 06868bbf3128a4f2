using System.Numerics;
using Diorama.Drawing;
using Diorama.Scenes;
using Diorama.Ui;

namespace Brevonet;

// How elements look, and where they are. The forms for pictures leave what lies in them as it is.
public static partial class UIExtension
{
    private const float UsualBrightness = 1.5f;
    private const float LeastHitAlpha = 0.3f;

    /// <summary>Takes the colours from the element and all in it, or gives them back.</summary>
    public static void SetGray(this UiNode element, bool gray) => element.Look = gray ? Look.Grey : Look.Plain;

    public static void SetGray(this Picture picture, bool gray) => picture.OwnLook = gray ? Look.Grey : Look.Plain;

    public static void SetGray(this Button button, bool gray) => ((UiNode)button).SetGray(gray);

    public static void SetGrayByUIMark(this UiNode element, bool mark) => element.SetGray(mark);

    public static void SetGrayByUIMark(this Picture picture, bool mark) => picture.SetGray(mark);

    /// <summary>Changes nothing: a button that is off is grey by itself.</summary>
    public static void SetGrayButton(this Button button, bool gray) { }

    /// <param name="brightness">Holds for everything that is lit up, not only for this picture.</param>
    public static void SetLight(this Picture picture, bool light, float brightness = UsualBrightness)
    {
        picture.OwnLook = light ? Look.Bright : Look.Plain;
        if (light)
            UiRoot.Brightness = brightness;
    }

    public static void SetLight(this Button button, bool light)
    {
        button.Look = light ? Look.Bright : Look.Plain;
        if (light)
            UiRoot.Brightness = UsualBrightness;
    }

    public static void CloseAllLight(this Picture picture) => picture.OwnLook = Look.Plain;

    public static void Setflash(this Picture picture, bool flash) => picture.OwnLook = flash ? Look.Flash : Look.Plain;

    public static void Setflash(this Button button, bool flash) => button.Look = flash ? Look.Flash : Look.Plain;

    /// <summary>Taps beside the picture's shape go through to what lies below.</summary>
    public static void AlphaUnClick(this Button button) => button.HitAlpha = LeastHitAlpha;

    public static void SetAlpha<T>(this T element, float alpha) where T : UiNode => element.Color = element.Color with { A = alpha };

    /// <summary>Changes nothing: texts have the game's font from the start.</summary>
    public static void SetDefultFont(this Label text) { }

    public static List<Node> GetChildrenTransform(this Node node) => [.. node.Children];

    /// <summary>The element's corners as the camera shows them: upper and lower one of the left side, then of the right. They are measured as if the pivot were in the middle.</summary>
    public static Vector2[] GetRect4ScreenPointPoint(this UiNode element, Camera camera)
    {
        var half = element.Size / 2;
        return Array.ConvertAll([new(-half.X, half.Y), -half, half, new Vector2(half.X, -half.Y)], corner =>
        {
            var screen = camera.ToScreen(element.ToWorld(new Vector3(corner, 0)) with { Z = 0 });
            return new Vector2(screen.X, screen.Y);
        });
    }
}
