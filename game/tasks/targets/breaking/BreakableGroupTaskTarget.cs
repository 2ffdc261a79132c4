namespace GameCore.Gameplay.Tasks;

/// <summary>Counts what is broken of one group. While its scene is away, the group's own record says how much that was.</summary>
public sealed class BreakableGroupTaskTarget(ISaveService saveService, IPlayer player) : TaskTarget<BreakItemsObjective>
{
    private const float ClearlyNearer = 0.6f; // of the way
    private const float LookEvery = 0.25f; // seconds

    private BreakableGroup? _breakableGroup;
    private List<BreakableItem> _lookAlikes = [];
    private BreakableItem? _next;
    private int _savedProgress;
    private Routine _tellingApart;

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

    /// <summary>Who swings the axe is in the right place, and is not called away.</summary>
    protected override SceneObject? FindGoal() => player.CurrentInteractionState == PlayerInteractionState.Interacting ? null : base.FindGoal();

    protected override void Start()
    {
        foreach (var item in _breakableGroup?.Items ?? [])
        {
            item.OnHealthOver += Report;
            item.IsAskedFor = true;
        }
        _lookAlikes = FindInScene<BreakableItem>(IsLookAlike);
        foreach (var item in _lookAlikes) item.IsMistakable = true;
        if (_lookAlikes.Count > 0) Run(ref _tellingApart, TellApart());
    }

    /// <summary>Up to here it listens to every thing, since what grows back may break again.</summary>
    protected override void Stop()
    {
        foreach (var item in _breakableGroup?.Items ?? [])
        {
            item.OnHealthOver -= Report;
            item.IsAskedFor = false;
        }
        FreeLookAlikes();
    }

    /// <summary>The nearest one. It stays the same until it is gone or another is clearly nearer, so that the hints do not jump about.</summary>
    protected override SceneObject? GetFocusTransform()
    {
        var rider = player.MoveController.Transform.Position;
        var nearest = _breakableGroup?.NearestLeft(rider);
        if (nearest == null || !_next.IsAlive() || _next.IsDestroyed || DistanceTo(nearest) < DistanceTo(_next) * ClearlyNearer) _next = nearest;
        return _next?.Object;

        float DistanceTo(BreakableItem item) => Vector3.Distance(item.Object.Position, rider);
    }

    protected override void Focused()
    {
        foreach (var item in _breakableGroup?.Items ?? [])
            if (item.Object.FindBelow<HighlightPlayer>() is { } highlight) highlight.PlayFocus();
    }

    /// <summary>Whoever breaks it takes it for what the mission asks, and wonders why it does not count.</summary>
    private bool IsLookAlike(BreakableItem item)
    {
        if (_breakableGroup == null || _breakableGroup.Items.Contains(item)) return false;
        foreach (var meant in _breakableGroup.Items)
            if (meant.Data.Name == item.Data.Name) return true;
        return false;
    }

    /// <summary>Whoever is nearer to what only looks like it sees a line round what he is sent to.</summary>
    private IEnumerator<Wait> TellApart()
    {
        for (var areDrawn = false; ;)
        {
            var rider = player.MoveController.Transform.Position;
            var nearest = new Nearest(rider);
            nearest.Consider(_breakableGroup!.NearestLeft(rider)?.Object);
            var meant = nearest.Found;
            foreach (var item in _lookAlikes)
                if (!item.IsDestroyed) nearest.Consider(item.Object);
            if (areDrawn != (nearest.Found != meant)) DrawLines(areDrawn = !areDrawn);
            yield return Wait.Seconds(LookEvery);
        }
    }

    private void DrawLines(bool areDrawn)
    {
        foreach (var item in _breakableGroup?.Items ?? []) item.Highlighter?.IsSought = areDrawn;
    }

    private void FreeLookAlikes()
    {
        _tellingApart.Stop();
        DrawLines(false);
        foreach (var item in _lookAlikes) item.IsMistakable = false;
        _lookAlikes.Clear();
    }

    private void Report(IDamageable item, DamageableEventArgs args)
    {
        if (IsCompleted) FreeLookAlikes(); // whoever has done it may go on with them at once
        InvokeOnProgressChanged(this, Progress);
    }
}
