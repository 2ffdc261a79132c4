/*
 * Keeps the ids of passed obstacles in a save record under the objective's id, and takes progress,
 * hints and stars from that list. Initialize sorts the obstacles and loads the record, which Watch
 * needs to tell which fences still get a star and a listener. A jump runs Pass, which takes both
 * away, adds the id, saves, and only then reports progress. The order of the fences is not
 * enforced: Pass accepts whichever one is jumped.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Counts the fences that have been jumped. Each one counts once and is remembered for good.</summary>
public sealed class HorseJumpOrderTaskTarget(IStarService starService, IPoolService poolService, ISaveService saveService)
    : SceneTaskTarget<HorseJumpOrderObjective, JumpObstacle>
{
    private readonly Dictionary<JumpObstacle, SceneObject> _experienceStars = [];
    private SaveData _saveData = new();
    private MountHub? _mountHub;

    [StoredAs("GameCore.Gameplay.Tasks.HorseJumpOrderTaskTarget+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public List<string> PassedObstacles = [];
    }

    public override int MaxProgress => Objective.Obstacles.Count;

    public override int Progress => _saveData.PassedObstacles.Count;

    public override bool IsPossible => Things.Count == MaxProgress;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        List<string> order = [.. Objective.Obstacles];
        // With Obstacles [b, a], IndexOf gives b 0 and a 1, so b sorts first in whatever order the
        // scene yielded them.
        Things.Sort((one, other) => order.IndexOf(one.UniqueID).CompareTo(order.IndexOf(other.UniqueID)));
        _saveData = saveService.Load<SaveData>(Objective.UniqueID);
        _mountHub = World.Find<MountHub>();
    }

    protected override bool IsMeant(JumpObstacle obstacle) => Objective.Obstacles.Contains(obstacle.UniqueID);

    protected override SceneObject? GetPlace(JumpObstacle obstacle) => IsPassed(obstacle) ? null : obstacle.Object;

    /// <summary>To the horse first, then to the next fence.</summary>
    protected override SceneObject? GetFocusTransform() => _mountHub is { IsMounted: false } ? _mountHub.MountPoint : base.GetFocusTransform();

    protected override void Watch(JumpObstacle obstacle)
    {
        if (IsPassed(obstacle)) return;
        _experienceStars[obstacle] = poolService.Spawn(Objective.StarVFX, obstacle.Object.Position + Objective.EffectsOffset, Quaternion.Identity);
        obstacle.OnJump += Pass;
    }

    protected override void LetGo(JumpObstacle obstacle)
    {
        obstacle.OnJump -= Pass;
        // A second call, or one for a fence without a star, does nothing: Remove returns false, so
        // no star is despawned twice.
        if (_experienceStars.Remove(obstacle, out var star) && star.IsAlive()) poolService.Despawn(star);
    }

    private bool IsPassed(JumpObstacle obstacle) => _saveData.PassedObstacles.Contains(obstacle.UniqueID);

    private void Pass(IJumpObstacle jumped)
    {
        var obstacle = (JumpObstacle)jumped;
        // Detaching comes first, since a second Pass for this fence would add its id again, and
        // Progress is the length of that list.
        LetGo(obstacle);
        var effect = poolService.SpawnAndDespawnInTime(
            Objective.CollectStarVFX,
            Objective.VFXLifeTime,
            obstacle.Object.Position + Objective.EffectsOffset,
            Quaternion.Identity);
        if (Objective.XpPerStep > 0) starService.Collect(Objective.XpPerStep, effect);
        _saveData.PassedObstacles.Add(obstacle.UniqueID);
        saveService.Save(Objective.UniqueID, _saveData);
        InvokeOnProgressChanged(this, Progress);
        // Asked after the id was added, so the last fence pays twice: with 5 per step and 20 on
        // completion it gives 25.
        if (IsCompleted && Objective.XpOnComplete > 0) starService.Collect(Objective.XpOnComplete, effect);
    }
}
