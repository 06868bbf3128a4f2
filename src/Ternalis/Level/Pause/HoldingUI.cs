using Brevonet;

namespace Ternalis.UI;

/// <summary>A window that holds the level while it is open.</summary>
public abstract class HoldingUI : BaseUI
{
    /// <summary>From the moment when it is asked for: it takes some frames to come.</summary>
    public override void OpenBefore() => GameControl.I.Pause(GetType().Name);

    /// <summary>At the first step of closing, so that the next window of its kind can hold the level anew.</summary>
    public override void CloseBefore()
    {
        GameControl.I.Resume(GetType().Name);
        base.CloseBefore();
    }
}
