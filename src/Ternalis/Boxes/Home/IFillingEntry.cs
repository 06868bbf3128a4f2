using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>An entry of home that fills by playing. What a level has brought flies into it, and when it is full, its box opens.</summary>
internal interface IFillingEntry
{
    bool IsDue { get; }

    /// <summary>What home has not shown yet.</summary>
    int Gain { get; }

    bool IsFull { get; }

    /// <summary>Shows the gain on its way to the entry.</summary>
    Task Bring(BaseUI home, CancellationToken stop);

    /// <summary>The gain has arrived.</summary>
    void Settle();

    /// <summary>Just before a full box opens.</summary>
    Task Present(BaseUI home, CancellationToken stop) => Task.CompletedTask;

    /// <summary>Waits for its turn among the pop-ups.</summary>
    void OpenBox();
}
