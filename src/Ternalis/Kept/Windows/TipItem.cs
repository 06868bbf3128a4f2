/*
 * Floats one message upwards while it fades in and out, then hides the row and tells the caller.
 * FlyTo resets place and opacity on each call, so a row can be reused once its callback has run.
 */
using System.Numerics;
using Brevonet;
using Diorama;
using Diorama.Motion;

namespace Ternalis.UI.MainMenu;

public sealed class TipItem : BaseItem
{
    private const float MoveTime = 0.5f;
    private const float StayTime = 1;
    private const float Rise = 10;

    public Action<TipItem>? onClick { get; set; }

    public override void OnInitialized() => sceneObject.AddClick(() => onClick?.Invoke(this));

    public void FlyTo(string text, Action? done)
    {
        var message = Get("FloatObj");
        message.Spot = default;
        message.Opacity = 0;
        sceneObject.Active = true;
        UILangText.Of(Get("TipContent")).Show(text);
        // The text rises to 10 in 0.5 s, stays for 1 s, then rises to 20 in 0.5 s.
        new Timeline()
            .Add(message.MoveSpot(new Vector2(0, Rise), MoveTime)).Join(message.Fade(1, MoveTime))
            .Gap(StayTime)
            .Add(message.MoveSpot(new Vector2(0, 2 * Rise), MoveTime)).Join(message.Fade(0, MoveTime))
            .Call(() =>
            {
                // Hide the row before the callback, which may hand it out again. Hiding it
                // afterwards would remove the new message.
                sceneObject.Active = false;
                done?.Invoke();
            })
            .OwnedBy(sceneObject).On(TimeKind.Real);
    }

    public override void Dispose()
    {
        onClick = null;
        base.Dispose();
    }
}
