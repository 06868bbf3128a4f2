/*
 * Counts the seconds since the last reset and sends hint, undo and highlight messages. Tick
 * advances three counters, and Reset zeroes them and withdraws both prompts. _hintSeconds and
 * _undoSeconds run in step; only _modelSeconds also restarts on its own.
 */
namespace Ternalis;

/// <summary>Shows hints when the player hasn't picked anything for some time.</summary>
public sealed class IdleTips(Func<int> itemsInRow)
{
    private const int HintPrompt = 15;
    private const int UndoPrompt = 10;
    private const int ManyItems = 5;
    private const int FirstLevel = 2;
    private const int QuickPick = 3; // seconds; quicker picks don't reset the timers

    private int _hintSeconds;
    private int _undoSeconds;
    private int _modelSeconds;

    public int Interval { get; set; } = 5; // seconds between two highlighted toys

    public void Tick() // once a second
    {
        _hintSeconds++;
        _undoSeconds++;
        _modelSeconds++;
        // Equality lets a prompt fire once, as the counter runs on past 15 until Reset. Likewise,
        // a row with fewer than five toys at second 10 gets no undo prompt before the next reset.
        var promptsHint = _hintSeconds == HintPrompt;
        var promptsUndo = _undoSeconds == UndoPrompt && itemsInRow() >= ManyItems;
        if ((promptsHint || promptsUndo) && GameControl.I.GameState != GameState.Gaming)
        {
            Reset();
            return;
        }
        if (promptsHint)
            PropMessages.PromptHint.Send(true);
        if (promptsUndo)
            PropMessages.PromptUndo.Send(true);
        // Not an equality, because Interval can be lowered while the counter runs.
        if (_modelSeconds >= Interval)
            PointOut();
    }

    public void Reset()
    {
        if (_hintSeconds < QuickPick)
            return;
        _hintSeconds = _undoSeconds = _modelSeconds = 0;
        PropMessages.PromptHint.Send(false);
        PropMessages.PromptUndo.Send(false);
    }

    public void Restart() => _modelSeconds = 0;

    private void PointOut()
    {
        _modelSeconds = 0;
        var player = Player;
        if (player.IsModelTipOpen && player.CurLevel >= FirstLevel)
            PropMessages.PointOut.Send();
    }
}
