/*
 * A subclass sets its types in SaveRedDotTyoes and draws the dot in RefreshRedDot. OnStart
 * registers the element with RedDotModule, whose NotifyAll then calls Check until OnRemoved
 * unregisters it.
 */
using Diorama.Scenes;

namespace Brevonet;

public abstract class RedDotItemBase : Component
{
    private bool _isShowing;

    public int[] redDotTypes { get; protected set; } = []; // set by SaveRedDotTyoes

    private static RedDotModule Module => GameFrameEntry.GetModule<RedDotModule>();

    /// <summary>
    /// Draws even if nothing changed, so that the element's first look matches _isShowing. Check
    /// draws only on a change.
    /// </summary>
    public void CheckRedDot() => Show(Module.ShowsAny(redDotTypes, null));

    internal void Check(RedDotArgsBase? args)
    {
        var shows = Module.ShowsAny(redDotTypes, args);
        if (shows != _isShowing)
            Show(shows);
    }

    protected abstract void SaveRedDotTyoes();

    protected abstract void RefreshRedDot(bool isShown);

    protected override void OnAdded() => SaveRedDotTyoes();

    // Not earlier, because the module may not exist when the first elements are created.
    protected override void OnStart()
    {
        // Register reads redDotTypes once, so the types must be set by now.
        Module.Register(this);
        CheckRedDot();
    }

    protected override void OnRemoved() => Module.Unregister(this);

    private void Show(bool shows)
    {
        _isShowing = shows;
        RefreshRedDot(shows);
    }
}
