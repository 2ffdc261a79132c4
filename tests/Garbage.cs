/// <summary>How much memory something takes each time that it runs.</summary>
internal static class Garbage
{
    /// <summary>
    /// Bytes of the leanest of several runs. When another test brings on a collection, the runtime charges up to 8 kB for it to
    /// whoever is at work; what the code itself takes comes back in every run.
    /// </summary>
    public static long Of(Action run)
    {
        var least = long.MaxValue;
        for (var i = 0; i < 4; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            run();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
