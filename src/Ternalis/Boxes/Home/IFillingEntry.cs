using Brevonet;

namespace Ternalis.UI.MineGameMain;

/// <summary>A home screen entry that fills by playing levels. Gains are animated, and a full entry opens its box.</summary>
internal interface IFillingEntry
{
    bool IsDue { get; }

    /// <summary>Progress not shown at home yet.</summary>
    int Gain { get; }

    bool IsFull { get; }

    /// <summary>Animates the gain on its way to the entry.</summary>
    Task Bring(BaseUI home, CancellationToken stop);

    /// <summary>Called when the animation has ended.</summary>
    void Settle();

    /// <summary>Runs just before a full box opens.</summary>
    Task Present(BaseUI home, CancellationToken stop) => Task.CompletedTask;

    /// <summary>Queues the box's window behind other pop-ups.</summary>
    void OpenBox();
}
