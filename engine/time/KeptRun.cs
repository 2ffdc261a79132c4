namespace Engine;

/// <summary>
/// One of several runs of the same steps that go on side by side, with what this one is about. Kept among <see cref="Spares{T}"/> it
/// serves again, and no run takes new memory.
/// </summary>
public abstract class KeptRun<TRun> where TRun : KeptRun<TRun>
{
    /// <param name="steps">They read what the run is about when they begin.</param>
    protected KeptRun(Func<TRun, IEnumerable<Wait>> steps) => Steps = steps((TRun)this);

    public IEnumerable<Wait> Steps { get; }
}
