namespace Diorama;

/// <summary>Catches and logs exceptions, so that a failing call doesn't stop the frame.</summary>
public static class Guard
{
    public static bool Run(Action call, string? place = null)
    {
        try
        {
            call();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error, place);
            return false;
        }
    }

    /// <summary>Logs errors of a task that is not awaited. Cancellation is ignored.</summary>
    public static async void Watch(this Task task, string? place = null)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error(error, place);
        }
    }

    /// <summary>Calls every listener of an event, even if one of them throws.</summary>
    public static void Raise(Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
            Run(listener);
    }

    public static void Raise<T>(Action<T>? listeners, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(value);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }

    public static void Raise<TFirst, TSecond>(Action<TFirst, TSecond>? listeners, TFirst first, TSecond second)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(first, second);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
        }
    }
}
