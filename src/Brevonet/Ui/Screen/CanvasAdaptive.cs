using System.Numerics;
using Diorama;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Tells the game the orientation of its layouts. The view itself scales them to the window.</summary>
public sealed class CanvasAdaptive : Component
{
    public static readonly Vector2 Reference = new(1080, 1920); // the size that all layouts are drawn for

    private const float NoteDelay = 1;

    private Routine? _note;

    public bool isHeightCtrWidthFixedWidth { get; init; } = true;

    protected override void OnAdded()
    {
        AppSetting.IsPortrait = Reference.X < Reference.Y;
        AppSetting.isHeightCtrWidthFixedWidth = isHeightCtrWidthFixedWidth;
        Note();
    }

    protected override void OnEnabled() => View.Resized += Note;

    protected override void OnDisabled() => View.Resized -= Note;

    // Delayed, because the size changes every frame while the player resizes the window.
    private void Note()
    {
        _note?.Stop();
        _note = Routine.Run(async stop =>
        {
            await Wait.Seconds(NoteDelay, stop: stop);
            CLog.Log($"DesignResolutionInfo:{{designWidth={Reference.X}, designHeight={Reference.Y} , scaleX=0，scaleY=0，scaleWidth={View.Width}, scaleHeight={View.Height}}}");
        }, this);
    }
}
