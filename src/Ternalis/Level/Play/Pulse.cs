using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis.UI.MineGameMain;

internal sealed class Pulse(Node node, Node? ring = null)
{
    private const float Grown = 1.2f;
    private const float Time = 0.6f;

    private bool _isOn;

    public void Play(bool on)
    {
        if (on == _isOn)
            return;
        _isOn = on;
        if (ring is not null)
            ring.Active = on;
        if (on)
            node.Scale(Grown, Time).Repeat(-1, Loop.Swing);
        else
            node.Scale(1, Time);
    }
}
