namespace Content.Films;

/// <summary>
/// Whoever has been shown something great stands before it when the picture comes back to him, on foot or on horseback, and sees it whole for as long
/// as he looks at it. He gets there while nobody sees him.
/// </summary>
internal static class FrontRow
{
    private const float Step = 0.5f, Farthest = 14; // metres
    private const float Arm = 0.9f, Room = 1.3f; // metres: what is seen to each side of him, and what his horse needs, or he does not to get on it
    private const int Bearings = 16;

    private static readonly Vector2 Before = new(0, -2.5f); // the camera looks north: whoever stands there hides him

    /// <param name="front">From where all of it is seen, if there is one such place. He is led there wherever he is, and turns his face to us.</param>
    public static void Take(World world, IEnumerable<SceneObject> shown, Vector3? front = null)
    {
        world.Find<SeeThrough>()!.Show(shown);
        var player = world.Find<IPlayer>()!;
        var rider = player.CurrentMoveController.Transform;
        if (FindSpot(world, rider, front) is not { } spot) return;
        rider.Place(spot, front == null ? rider.Rotation : Angles.Turn(0, world.Views.TowardsUs, 0));
        player.StepUpTo(spot);
    }

    /// <summary>The nearest one that nothing hides, or none for one who may stay.</summary>
    private static Vector3? FindSpot(World world, SceneObject rider, Vector3? front)
    {
        var camera = world.Find<ICameraController>()!;
        var (here, ways) = (rider.Position, world.Space.Ways);
        if (front == null && IsGood(here)) return null;
        List<Neighbour> others = [];
        world.Space.FindNeighbours(rider, Farthest + Room, others);
        for (var far = 0f; far < Farthest; far += Step)
            for (var turn = 0; turn < Bearings; turn++)
            {
                var spot = (front ?? here) + Angles.Along(Angles.PerTurn * turn / Bearings, far);
                spot = spot.WithY(world.Space.HeightAt(spot));
                if (HasRoom(spot) && ways.IsReachable(here, spot) && IsGood(spot)) return spot;
            }
        return null;

        bool IsGood(Vector3 spot) => !camera.IsCrossed(spot, Arm);

        bool HasRoom(Vector3 spot) => ways.IsFree(spot) && ways.IsFree(spot + rider.Forward * Room) && ways.IsFree(spot - rider.Forward * Room)
            && !others.Exists(other => IsNear(other, Flattening.Flat(spot)));

        static bool IsNear(Neighbour other, Vector2 spot) =>
            Segments.Distance(spot, spot + Before, other.Spot) < other.Radius + Room;
    }
}
