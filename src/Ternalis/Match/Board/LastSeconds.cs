using Diorama.Motion;
using Diorama.Scenes;
using Diorama.Ui;

namespace Ternalis;

// Players who look at the toys don't notice the clock, so the tray lights up and knocks in the last seconds.
internal sealed class LastSeconds(UiNode light) : Component
{
    private const int First = 10;
    private const float FadeTime = 0.8f;
    private const float Brightest = 0.7f;

    private int _left;

    protected override void OnFrame(float delta)
    {
        var clock = GameControl.I.Run.Rules.Clock;
        if (clock.Left == _left)
            return;
        // Any other change means a new attempt or bonus time.
        var hasPassed = clock.IsTimed && clock.Left == _left - 1;
        _left = clock.Left;
        if (!hasPassed || _left is <= 0 or > First)
            return;
        Sounds.Play(AudioParams.AUDIO_LastSeconds);
        light.Opacity = Brightest;
        light.Fade(0, FadeTime);
    }
}
