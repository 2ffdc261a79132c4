namespace GameCore.Gameplay.Breakable;

/// <summary>Stars for the next level fly off where the things of a group stood.</summary>
public sealed class CollectStarsMonoCommand(BreakableGroup group, int amount) : MonoCommand
{
    private IStarService _stars = null!;

    public override void Execute() => _stars.Collect(amount, group.Items[0].Object);

    [Inject]
    private void Construct(IStarService stars) => _stars = stars;
}
