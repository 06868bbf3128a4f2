using Diorama;
using Diorama.Motion;
using Diorama.Scenes;

namespace Brevonet;

/// <summary>
/// Saves settings and progress when the window loses the focus, when the program ends, and every minute in between.
/// It is cheap: what hasn't changed isn't written. Call it yourself after what a player would hate to lose.
/// </summary>
public sealed class AutoSave : Component
{
    private const float Interval = 60;

    /// <summary>False when a record could not be read at the start. It is better than what the game holds now, and never written over.</summary>
    public static bool IsAllRead => !UserDataPrefs.IsLocked && DataManagerPool.Instance.Models.Values.All(model => model.IsLoaded);

    public static void SaveAll() => TrySaveAll();

    /// <returns>False when something isn't on disk now. The next save tries it again.</returns>
    public static bool TrySaveAll()
    {
        var failures = FileManager.Instance.Failures;
        Guard.Run(UserDataPrefs.OnSave);
        DataManagerPool.Instance.SaveData();
        return FileManager.Instance.Failures == failures && IsAllRead;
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

    /// <summary>One model a frame, so that the game doesn't stutter.</summary>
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
