namespace Ternalis;

/// <summary>
/// Counts the seconds since the last pick: after some of them the undo and the hint button call for attention, and again and again
/// objects that fit are pointed out on the board.
/// </summary>
/// <param name="itemsInRow">How many objects lie in the row.</param>
public sealed class IdleTips(Func<int> itemsInRow)
{
    private const int HintPrompt = 15;
    private const int UndoPrompt = 10;
    private const int ManyItems = 5;
    private const int FirstLevel = 2;

    /// <summary>Picks that follow each other faster leave the counters alone.</summary>
    private const int QuickPick = 3;

    private int _hintSeconds;
    private int _undoSeconds;
    private int _modelSeconds;

    /// <summary>Seconds from one pointing out to the next.</summary>
    public int Interval { get; set; } = 5;

    /// <summary>Call it once a second.</summary>
    public void Tick()
    {
        _hintSeconds++;
        _undoSeconds++;
        _modelSeconds++;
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
        if (_modelSeconds >= Interval)
            PointOut();
    }

    /// <summary>The player has done something.</summary>
    public void Reset()
    {
        if (_hintSeconds < QuickPick)
            return;
        _hintSeconds = _undoSeconds = _modelSeconds = 0;
        PropMessages.PromptHint.Send(false);
        PropMessages.PromptUndo.Send(false);
    }

    /// <summary>Another attempt begins.</summary>
    public void Restart() => _modelSeconds = 0;

    private void PointOut()
    {
        _modelSeconds = 0;
        var player = Player;
        if (player.IsModelTipOpen && player.CurLevel >= FirstLevel)
            PropMessages.PointOut.Send();
    }
}
