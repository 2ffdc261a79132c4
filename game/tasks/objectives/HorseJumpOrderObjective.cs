namespace GameCore.Gameplay.Tasks;

/// <summary>Ride over a series of fences. The guidance leads from one to the next; in which order they are jumped is up to the rider.</summary>
public sealed record HorseJumpOrderObjective : TaskObjective
{
    /// <summary>The ids of the fences.</summary>
    public required IReadOnlyList<string> Obstacles { get; init; }

    /// <summary>Stars for each jump, and for the last one on top.</summary>
    public int XpPerStep { get; init; } = 10;
    public int XpOnComplete { get; init; } = 50;

    /// <summary>Floats over a fence that is still to be jumped.</summary>
    public required Template StarVFX { get; init; }

    /// <summary>Plays when it has been jumped, for so many seconds.</summary>
    public required Template CollectStarVFX { get; init; }
    public float VFXLifeTime { get; init; } = 2;

    public Vector3 EffectsOffset { get; init; } = new(0, 1.5f, 0);

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<HorseJumpOrderTaskTarget>(this);
}
