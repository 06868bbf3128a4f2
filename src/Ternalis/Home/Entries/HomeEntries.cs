/*
 * Fills the home screen's left and right columns and the single place below the level number.
 * OnAdded builds the columns and shows their entries without animation; afterwards a timer
 * refreshes them every second with animation until the component is removed.
 */
using Brevonet;
using Diorama.Scenes;

namespace Ternalis.UI.MineGameMain;

internal sealed class HomeEntries(BaseUI home) : Component
{
    private const int RoomBeside = 4;

    private HomeColumn[] _columns = [];
    private HomeColumn _belowLevel = null!;
    private int _timer;

    public void Refresh() => Refresh(moves: true);

    protected override void OnAdded()
    {
        // Also kept in its own field, because whether it is empty decides the state "Below".
        _belowLevel = new HomeColumn(home, home.Get("BelowLevel"), HomePlace.BelowLevel, 1);
        _columns =
        [
            new HomeColumn(home, home.Get("LeftContent"), HomePlace.Left, RoomBeside),
            new HomeColumn(home, home.Get("RightContent"), HomePlace.Right, RoomBeside),
            _belowLevel,
        ];
        Refresh(moves: false);
        _timer = Timers.AddEngineEverySecondTimer(false, Refresh);
    }

    protected override void OnRemoved() => Timers.RemoveEngineTimer(_timer);

    private void Refresh(bool moves)
    {
        // The columns have to be refreshed first, since this may add or remove the entry that
        // IsEmpty reports on.
        foreach (var column in _columns)
            column.Refresh(moves);
        // The level number moves up to make room for the entry below it.
        home.sceneObject.State("Below")!.Page = _belowLevel.IsEmpty ? "nothing" : "entry";
    }
}
