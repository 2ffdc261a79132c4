namespace GameCore.Gameplay.Tasks;

/// <summary>A target for one kind of mission, with the count that most of them keep.</summary>
public abstract class TaskTarget<TObjective> : TaskTargetBase where TObjective : TaskObjective
{
    private int _progress;

    public override int MaxProgress => Objective is CountedObjective counted ? counted.Amount : 1;

    public override int Progress => _progress;

    protected TObjective Objective { get; private set; } = null!;

    public override void Initialize(TaskObjective objective)
    {
        Objective = (TObjective)objective;
        base.Initialize(objective);
    }

    /// <summary>Sets the count without telling anybody.</summary>
    protected void StartAt(int progress) => _progress = progress;

    protected void SetProgress(int progress)
    {
        _progress = progress;
        InvokeOnProgressChanged(this, Progress);
    }

    protected void AddProgress() => SetProgress(Plus(1));

    /// <summary>The count with so much more, which stops at the highest number there is.</summary>
    protected int Plus(int amount) => (int)Math.Min((long)_progress + amount, int.MaxValue);

    protected static int ToInt(PlaceValueNumberInt amount) => amount >= int.MaxValue ? int.MaxValue : (int)(float)amount;

    /// <summary>Everything of a kind in the scene that fits, inactive things too, in the order of the tree.</summary>
    protected List<T> FindInScene<T>(Predicate<T> fits) where T : class
    {
        var all = World.All<T>();
        all.RemoveAll(one => !fits(one));
        return all;
    }
}
