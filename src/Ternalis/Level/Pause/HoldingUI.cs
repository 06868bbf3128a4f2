using Brevonet;

namespace Ternalis.UI;

/// <summary>Base of windows that pause the level while they are open.</summary>
public abstract class HoldingUI : BaseUI
{
    // Pause immediately, because the window takes some frames to appear.
    public override void OpenBefore() => GameControl.I.Pause(GetType().Name);

    // Resume as soon as closing begins, so that another window of the same class can pause the level again.
    public override void CloseBefore()
    {
        GameControl.I.Resume(GetType().Name);
        base.CloseBefore();
    }
}
