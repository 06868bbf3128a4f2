namespace Ternalis;

/// <summary>
/// Shows hints when the player hasn't picked anything for some time: first it highlights the undo and hint buttons, then suitable toys on the board at
/// regular intervals.
/// </summary>
/// <param name="itemsInRow">Returns the number of toys in the slot row.</param>
public sealed class IdleTips(Func<int> itemsInRow)
{
    private const int HintPrompt = 15;
    private const int UndoPrompt = 10;
    private const int ManyItems = 5;
    private const int FirstLevel = 2;

    // Picks in quicker succession don't reset the timers.
    private const int QuickPick = 3;

    private int _hintSeconds;
    private int _undoSeconds;
    private int _modelSeconds;

    /// <summary>Seconds between two highlighted toys.</summary>
    public int Interval { get; set; } = 5;

    /// <summary>Call once a second.</summary>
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

    /// <summary>Called when the player has done something.</summary>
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
