namespace GameCore.Gameplay.Tasks;

/// <summary>Counts horses that have drunk. While the trough is dry, hints lead to the water for it.</summary>
internal sealed class ToWaterTheHorseTaskTarget(IPlayer player) : BaseTrackerTaskTarget<DrinkTaskTracker, ToWaterTheHorseObjective>
{
    private Chores? _chores;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        if (Things is [var trough, ..]) _chores = Chores.Around(trough, (player as IItemHolderOwner)?.ItemHolder);
    }

    protected override SceneObject? FindGoal() => base.FindGoal() is { } trough ? _chores?.Due?.GetNextStop() ?? trough : null;
}
