namespace GameCore.Gameplay.Tasks;

/// <summary>Nobody swings an axe from the saddle: knows the rider who waits on his horse beside what he is to clear.</summary>
public sealed class RiderAtWork(World world, IPlayer player)
{
    private const float Beside = 6; // metres: the arrow may stay on a piece a few metres further on

    private readonly TaskLoader? _story = world.Find<TaskLoader>();

    public bool IsMounted => player.CurrentMoveController != player.MoveController;

    public bool Waits => IsMounted && !player.IsMoving
        && _story?.CurrentTask?.Target is BreakableGroupTaskTarget { IsCurrentContext: true } clearing
        && clearing.GetWaypoint() is { } thing && Vector3.Distance(thing.Position, player.MoveController.Transform.Position) < Beside;
}
