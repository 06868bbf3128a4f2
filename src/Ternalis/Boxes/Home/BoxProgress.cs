using Brevonet;
using Diorama.Motion;
using Diorama.Scenes;

namespace Ternalis.UI.MineGameMain;

// Animates the progress of the last level at home, entry by entry. A full box opens and pauses the others; claiming it continues the check.
internal sealed class BoxProgress(BaseUI home, Action<bool> cover) : Component
{
    private const float FillTime = 1;

    // In the order of their animation: first the middle entry, then the column from top to bottom.
    private readonly IFillingEntry[] _entries = [.. HomeEntry.All.OrderByDescending(entry => entry.Place).ThenBy(entry => entry.Order).OfType<IFillingEntry>()];

    private readonly HashSet<IFillingEntry> _filling = [];

    public bool IsFilling => _filling.Count > 0;

    protected override void OnAdded()
    {
        this.Listen(BoxMessages.CheckProgress, Check);
        this.Listen(FrameMessages.WindowClosed, Uncover);
        Check();
    }

    private void Check()
    {
        foreach (var entry in _entries)
        {
            if (_filling.Contains(entry) || !entry.IsDue || entry.Gain <= 0)
                continue;
            var isFull = entry.IsFull;
            _filling.Add(entry);
            Routine.Run(stop => Fill(entry, stop), Node);
            if (!isFull)
                continue;
            // Block all taps until the box opens.
            cover(true);
            return;
        }
        Uncover();
    }

    // Other code may have covered the page. It stays covered below pop-ups, and while a full box is about to open.
    private void Uncover()
    {
        if (!ViewQueneManager.Instance.IsShowing && !_filling.Any(static entry => entry.IsFull))
            cover(false);
    }

    private async Task Fill(IFillingEntry entry, CancellationToken stop)
    {
        // The reward of a win streak would hide the animation.
        await Wait.Until(static () => !ViewQueneManager.Instance.IsShowing, stop);
        // The box's own window may have used up the gain in the meantime.
        if (entry.Gain > 0)
            await entry.Bring(home, stop);
        entry.Settle();
        HomeMessages.Refresh.Send();
        await Wait.Seconds(FillTime, stop: stop);
        if (entry.IsFull && GameControl.I.SceneState != SceneState.Game)
        {
            Sounds.Play(AudioParams.AUDIO_PIG_FULL);
            await entry.Present(home, stop);
        }
        _filling.Remove(entry);
        // The player has started a level in the meantime. The box stays full and can be opened at home later.
        if (GameControl.I.SceneState == SceneState.Game)
            return;
        if (entry.IsFull)
            entry.OpenBox();
        else
            Uncover();
    }
}
