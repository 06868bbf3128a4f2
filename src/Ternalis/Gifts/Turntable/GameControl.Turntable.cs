using Diorama.Ui;

namespace Ternalis;

public sealed partial class GameControl
{
    private readonly WheelHop _wheelHop = new();

    /// <param name="icon">Its child "TurnTable_panel" is the wheel.</param>
    /// <param name="play">False stops the animation.</param>
    public void TurnTable_IconRotate(UiNode icon, bool play)
    {
        if (play)
            _wheelHop.Start(icon);
        else
            _wheelHop.Stop(icon);
    }
}
