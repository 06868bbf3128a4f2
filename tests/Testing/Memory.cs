namespace Testing;

public static class Memory
{
    /// <summary>Bytes; the least of several runs, for the runtime allocates now and then on its own account.</summary>
    public static long AllocatedBy(Action action)
    {
        action();
        return Enumerable.Range(0, 5).Min(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            action();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        });
    }
}
