namespace GameCore.Gameplay.Tasks;

/// <summary>Nobody swings an axe from the saddle: knows the rider who waits on his horse beside what he is to clear.</summary>
public sealed class RiderAtWork(World world, IPlayer player)
{
    private const float Beside = 6; // metres: the arrow may stay on a piece a few metres further on
    private const float AxeReach = 1.2f;

    private readonly TaskLoader? _story = world.Find<TaskLoader>();
    private readonly Way _way = new();

    public bool IsMounted => player.CurrentMoveController != player.MoveController;

    public bool Waits => IsMounted && !player.IsMoving
        && _story?.CurrentTask?.Target is BreakableGroupTaskTarget { IsCurrentContext: true } clearing
        && clearing.GetWaypoint() is { } thing && IsBeside(thing.Position);

    /// <summary>Once he is off he walks to the side of it that faces him. What lies behind a fence is further than it looks.</summary>
    private bool IsBeside(Vector3 thing)
    {
        var rider = player.MoveController.Transform.Position;
        var apart = (rider - thing).WithY(0);
        if (apart.Length() >= Beside) return false;
        if (apart.Length() <= AxeReach) return true;
        var ways = world.Space.Ways;
        return ways.Find(rider, ways.NearestFree(thing + Vector3.Normalize(apart) * AxeReach), _way) && _way.Length + AxeReach < Beside;
    }
}
