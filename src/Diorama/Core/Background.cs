namespace Diorama;

/// <summary>Runs slow work on another thread. Headless it is done when the call returns, so that every run takes the same number of frames.</summary>
public static class Background
{
    public static Task<T> Run<T>(Func<T> work)
    {
        var task = Task.Run(work);
        if (Session.Current.Options.Host == HostKind.Headless)
            Task.WaitAny(task);
        return task;
    }
}
