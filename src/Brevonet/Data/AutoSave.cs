using Diorama;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>Saves everything when the window loses the focus, when the program ends, and once a minute. Call it after important changes.</summary>
public sealed class AutoSave : Component
{
    private const float Interval = 60; // seconds

    // The file of a record that could not be read is never overwritten, because it may hold more than the game does now.
    public static bool IsAllRead => !UserDataPrefs.IsLocked && DataManagerPool.Instance.Models.Values.All(model => model.IsLoaded);

    public static void SaveAll() => TrySaveAll();

    public static bool TrySaveAll()
    {
        var failures = FileManager.Instance.Failures;
        Guard.Run(UserDataPrefs.OnSave);
        DataManagerPool.Instance.SaveData();
        return FileManager.Instance.Failures == failures && IsAllRead; // what has failed is saved next time
    }

    protected override void OnAdded()
    {
        App.FocusChanged += SaveWhenLeft;
        App.Quitting += SaveAll;
        Routine.Run(SaveNowAndThen, this);
    }

    protected override void OnRemoved()
    {
        App.FocusChanged -= SaveWhenLeft;
        App.Quitting -= SaveAll;
    }

    private static void SaveWhenLeft(bool hasFocus)
    {
        if (hasFocus)
            return;
        SaveAll();
        CLog.Log("数据存储完成");
    }

    // Saves one model per frame to avoid stutter.
    private static async Task SaveNowAndThen(CancellationToken stop)
    {
        while (true)
        {
            await Wait.Seconds(Interval, TimeKind.Real, stop);
            Guard.Run(UserDataPrefs.OnSave);
            foreach (var model in DataManagerPool.Instance.Models.Values.ToArray())
            {
                await Wait.Frame(stop, TimeKind.Real);
                DataManagerPool.Instance.Note(model);
            }
        }
    }
}
