namespace GameCore.Gameplay.Tasks;

/// <summary>Counts the fences that have been jumped. Each one counts once and is remembered for good.</summary>
public sealed class HorseJumpOrderTaskTarget(IStarService starService, IPoolService poolService, ISaveService saveService) : TaskTarget<HorseJumpOrderObjective>
{
    private readonly Dictionary<IJumpObstacle, SceneObject> _experienceStars = [];
    private SaveData _saveData = new();
    private MountHub? _mountHub;
    private List<JumpObstacle> _jumpObstacles = [];

    public sealed class SaveData : RootSaveData
    {
        public List<string> PassedObstacles = [];
    }

    public override int MaxProgress => Objective.Obstacles.Count;

    public override int Progress => _saveData.PassedObstacles.Count;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _saveData = saveService.Load<SaveData>(Objective.UniqueID);
        _mountHub = World.Find<MountHub>();
        _jumpObstacles = FindInScene<JumpObstacle>(one => Objective.Obstacles.Contains(one.UniqueID) && !IsPassed(one));
        _jumpObstacles.Sort((one, other) => Place(one).CompareTo(Place(other)));

        int Place(JumpObstacle one) => Objective.Obstacles.TakeWhile(id => id != one.UniqueID).Count();
    }

    protected override void Start()
    {
        foreach (var obstacle in _jumpObstacles)
        {
            if (IsPassed(obstacle)) continue;
            _experienceStars[obstacle] = poolService.Spawn(Objective.StarVFX, obstacle.Object.Position + Objective.EffectsOffset, Quaternion.Identity);
            obstacle.OnJump += Pass;
        }
    }

    protected override void Stop()
    {
        foreach (var star in _experienceStars.Values)
            if (star.IsAlive()) poolService.Despawn(star);
        _experienceStars.Clear();
        foreach (var obstacle in _jumpObstacles) obstacle.OnJump -= Pass;
    }

    /// <summary>To the horse first, then to the next fence.</summary>
    protected override SceneObject? GetFocusTransform() =>
        _mountHub is { IsMounted: false } ? _mountHub.MountPoint : _jumpObstacles.Find(one => !IsPassed(one))?.Object;

    private bool IsPassed(JumpObstacle obstacle) => _saveData.PassedObstacles.Contains(obstacle.UniqueID);

    private void Pass(IJumpObstacle obstacle)
    {
        obstacle.OnJump -= Pass;
        if (_experienceStars.Remove(obstacle, out var star)) poolService.Despawn(star);
        var place = ((JumpObstacle)obstacle).Object.Position + Objective.EffectsOffset;
        var effect = poolService.SpawnAndDespawnInTime(Objective.CollectStarVFX, Objective.VFXLifeTime, place, Quaternion.Identity);
        if (Objective.XpPerStep > 0) starService.Collect(Objective.XpPerStep, effect);
        _saveData.PassedObstacles.Add(obstacle.UniqueID);
        saveService.Save(Objective.UniqueID, _saveData);
        InvokeOnProgressChanged(this, Progress);
        if (IsCompleted && Objective.XpOnComplete > 0) starService.Collect(Objective.XpOnComplete, effect);
    }
}
