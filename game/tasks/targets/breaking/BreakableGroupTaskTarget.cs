namespace GameCore.Gameplay.Tasks;

/// <summary>Counts what is broken of one group. While its scene is away, the group's own record says how much that was.</summary>
public sealed class BreakableGroupTaskTarget(ISaveService saveService) : TaskTarget<BreakItemsObjective>
{
    private BreakableGroup? _breakableGroup;
    private int _savedProgress;

    public override int MaxProgress => _breakableGroup?.Items.Count ?? Objective.Amount;

    public override bool IsPossible => _breakableGroup?.Items.Count == Objective.Amount;

    public override int Progress => _breakableGroup?.GoneItemsCount ?? _savedProgress;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        var id = Objective.BreakableGroupData.UniqueID;
        _breakableGroup = FindInScene<BreakableGroup>(group => group.UniqueID == id).FirstOrDefault();
        if (_breakableGroup == null) _savedProgress = saveService.Load<BreakableGroup.SaveData>(id).BrokenItemsCount;
    }

    protected override void Start()
    {
        foreach (var item in _breakableGroup?.Items ?? []) item.OnHealthOver += Report;
    }

    /// <summary>Up to here it listens to every thing, since what grows back may break again.</summary>
    protected override void Stop()
    {
        foreach (var item in _breakableGroup?.Items ?? []) item.OnHealthOver -= Report;
    }

    protected override SceneObject? GetFocusTransform() => _breakableGroup?.FirstLeft?.Object;

    protected override void Focused()
    {
        foreach (var item in _breakableGroup?.Items ?? [])
            if (item.Object.FindBelow<HighlightPlayer>() is { } highlight) highlight.PlayFocus();
    }

    private void Report(IDamageable item, DamageableEventArgs args) => InvokeOnProgressChanged(this, Progress);
}
