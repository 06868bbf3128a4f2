namespace Ternalis;

/// <summary>
/// How far the level is, and the names of those that hold it. Only a level that is being played can be paused, and it stays so until all who
/// paused it have resumed it. Whatever else happens meanwhile shows afterwards: no window that closes after a win brings the play back.
/// </summary>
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

    /// <returns>False when the name holds it already.</returns>
    public bool Hold(string name) => _holders.Add(name);

    /// <returns>Whether it was the last one.</returns>
    public bool Release(string name)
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
