namespace Testing;

public static class Memory
{
    /// <summary>Allocated bytes; the minimum of several runs, since the runtime sometimes allocates memory itself.</summary>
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
