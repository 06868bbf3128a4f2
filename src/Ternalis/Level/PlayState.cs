namespace Ternalis;

// A level stays paused until all names have been released. If its state changes during a pause, the new state is kept,
// so that a window closing after a win can't resume the level.
internal sealed class PlayState
{
    private readonly HashSet<string> _holders = [];
    private GameState _state;
    private bool _isPaused;

    public GameState Value
    {
        get => _state == GameState.Gaming && IsHeld ? GameState.Paused : _state;
        set
        {
            if (value == GameState.Gaming && _state == GameState.GameWin)
                return;
            _isPaused = value == GameState.Paused;
            if (!_isPaused)
                _state = value;
        }
    }

    public bool IsHeld => _isPaused || _holders.Count > 0;

    public bool Hold(string name) => _holders.Add(name); // false if this name already pauses the level

    public bool Release(string name) // true if it was the last name
    {
        if (!_holders.Remove(name) || _holders.Count > 0)
            return false;
        _isPaused = false;
        return true;
    }

    public void ReleaseAll()
    {
        _holders.Clear();
        _isPaused = false;
    }
}
