using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis.UI.MineGameMain;

/// <summary>Lets an icon swell and shrink, except during a pause: a still picture costs nothing.</summary>
internal sealed class Pulse(Node? ring = null) : Component
{
    private const float Grown = 1.2f;
    private const float Time = 0.6f;

    private Tween? _beat;

    public void Play(bool on)
    {
        if (on == (_beat is not null))
            return;
        ring?.Active = on;
        _beat = on ? Node.Scale(Grown, Time).Repeat(-1, Loop.Swing) : null;
        if (!on)
            Node.Scale(1, Time);
    }

    protected override void OnFrame(float delta) => _beat?.IsPaused = Player.IsPaused;
}
