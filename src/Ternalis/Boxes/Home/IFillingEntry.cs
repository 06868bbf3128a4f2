using Brevonet;

namespace Ternalis.UI.MineGameMain;

// An entry that fills by playing levels.
internal interface IFillingEntry
{
    bool IsDue { get; }
    int Gain { get; } // not shown at home yet
    bool IsFull { get; }
    Task Bring(BaseUI home, CancellationToken stop);
    void Settle(); // when the animation has ended
    Task Present(BaseUI home, CancellationToken stop) => Task.CompletedTask; // just before a full box opens
    void OpenBox(); // queues the box's window behind other pop-ups
}
