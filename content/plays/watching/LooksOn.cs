namespace Content.Plays;

/// <summary>Watches each frame from its line on, whatever the next lines do, until that is said again or the game restarts.</summary>
internal abstract class LooksOn
{
    protected abstract void Look();

    /// <summary>Those of a kind that work just now, without a walk through the whole world in each frame.</summary>
    protected static List<T> Working<T>(World world) where T : Component
    {
        List<T> found = [];
        world.Find<T>(one =>
        {
            if (one.IsWorking) found.Add(one);
            return false;
        });
        return found;
    }

    /// <param name="values">What plays may ask it from then on.</param>
    public static void Teach<T>(PlayWords words, string verb, Func<IPlayStage, T> begin, params (string Name, Func<T, string> Read)[] values)
        where T : LooksOn
    {
        T? watch = null;
        IDisposable? hook = null;
        words.Line(verb, line =>
        {
            line.EndsAfter(0);
            return PlayWords.Now(stage =>
            {
                hook?.Dispose();
                watch = begin(stage);
                hook = stage.World.Frame.On(Phase.End, watch.Look);
            });
        });
        foreach (var (name, read) in values) words.CostlyValue(name, _ => watch == null ? null : read(watch));
    }
}
