using Ternalis.UI.MineGameMain;

namespace Ternalis;

/// <summary>The state of the level, and the names of those that hold it.</summary>
public sealed partial class GameControl
{
    /// <summary>A scene that names an exit gets its two objects back there at each pause.</summary>
    private const float HeightOfPair = 15;

    private readonly HashSet<string> _pauseFlags = [];
    private GameState _state;
    private bool _isHeld;

    /// <summary>
    /// Only a level that is being played can be paused, and it stays so until all who paused it have resumed it. Whatever else happens meanwhile
    /// shows afterwards: no window that closes after a win brings the play back.
    /// </summary>
    public GameState GameState
    {
        get => _state == GameState.Gaming && IsHeld ? GameState.Paused : _state;
        set
        {
            if (value == GameState.Gaming && _state == GameState.GameWin)
                return;
            _isHeld = value == GameState.Paused;
            if (!_isHeld)
                _state = value;
            Player.IsPaused = IsHeld;
        }
    }

    /// <summary>Keeps the mask behind pop-ups although there is none.</summary>
    public bool forceOpenMask { get; set; }

    private bool IsHeld => _isHeld || _pauseFlags.Count > 0;

    /// <param name="name">The same as for <see cref="Resume"/>. Windows use the names of their classes.</param>
    public void Pause(string name)
    {
        if (!_pauseFlags.Add(name))
            return;
        Player.IsPaused = true;
        if (Player is { LeftPos: not null, RighPos: not null, ExitTriggerTrans: { } exit, CurLevel: not 1, gameModel_itemList: [{ } left, { } right] })
            left.Node.LocalPosition = right.Node.LocalPosition = exit.Position with { Y = HeightOfPair };
    }

    /// <summary>A name that hasn't paused changes nothing.</summary>
    public void Resume(string name)
    {
        if (!_pauseFlags.Remove(name) || _pauseFlags.Count > 0)
            return;
        _isHeld = false;
        Player.IsPaused = false;
    }

    public bool Get_IsPaused() => Player.IsPaused;

    public void Set_IsPaused(bool paused) => Player.IsPaused = paused;

    private void ReleaseAll()
    {
        _pauseFlags.Clear();
        _isHeld = false;
        Player.IsPaused = false;
    }

    /// <summary>Nothing behind a pop-up can be tapped.</summary>
    private void CheckPopupMask()
    {
        var isNeeded = forceOpenMask || popUIRoot.Children.Count > 0;
        if (isNeeded == Windows.GetUI<Mask_OpenBoxUI>() is not null)
            return;
        if (isNeeded)
            Windows.Show<Mask_OpenBoxUI>();
        else
            Windows.Close<Mask_OpenBoxUI>();
    }
}
