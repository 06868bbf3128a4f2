/*
 * Starts or stops the hop of a wheel icon through one shared WheelHop.
 */
using Diorama.Ui;

namespace Ternalis;

public sealed partial class GameControl
{
    private readonly WheelHop _wheelHop = new();

    public void TurnTable_IconRotate(UiNode icon, bool play)
    {
        if (play)
            _wheelHop.Start(icon);
        else
            _wheelHop.Stop(icon);
    }
}
