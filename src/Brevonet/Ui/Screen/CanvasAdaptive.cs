using System.Numerics;
using Diorama;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Tells the game which way its screens are laid out. The view itself fits them to every window.</summary>
public sealed class CanvasAdaptive : Component
{
    /// <summary>What all layouts are drawn for.</summary>
    public static readonly Vector2 Reference = new(1080, 1920);

    public bool isHeightCtrWidthFixedWidth { get; init; } = true;

    protected override void OnAdded()
    {
        AppSetting.IsPortrait = Reference.X < Reference.Y;
        AppSetting.isHeightCtrWidthFixedWidth = isHeightCtrWidthFixedWidth;
    }

    protected override void OnEnabled() => View.Resized += Note;

    protected override void OnDisabled() => View.Resized -= Note;

    private static void Note() =>
        CLog.Log($"DesignResolutionInfo:{{designWidth={Reference.X}, designHeight={Reference.Y} , scaleX=0，scaleY=0，scaleWidth={View.Width}, scaleHeight={View.Height}}}");
}
