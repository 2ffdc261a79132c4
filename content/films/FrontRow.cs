namespace Content.Films;

/// <summary>
/// Whoever has been shown something great stands before it when the picture comes back to him, on foot or on horseback, and sees it whole for as long
/// as he looks at it. He gets there while nobody sees him.
/// </summary>
internal static class FrontRow
{
    private const float Step = 0.5f, Farthest = 14; // metres
    private const float HalfHorse = 1.3f, Arm = 0.9f, Elbow = 0.6f; // metres: what is seen to each side of him, and the room that he needs on foot
    private const int Bearings = 16;

    /// <param name="heart">What is to be seen behind him, if everybody looks at one thing: the camera looks north.</param>
    public static void Take(World world, IEnumerable<SceneObject> shown, Vector3? heart = null)
    {
        world.Find<SeeThrough>()!.Show(shown);
        var player = world.Find<IPlayer>()!;
        var rider = player.CurrentMoveController.Transform;
        if (FindSpot(world, rider, player.CurrentMoveController == player.MoveController ? Elbow : HalfHorse, heart) is not { } spot) return;
        rider.Place(spot, rider.Rotation);
        player.StepUpTo(spot);
    }

    /// <summary>The nearest one that nothing hides, or none for one who may stay.</summary>
    private static Vector3? FindSpot(World world, SceneObject rider, float room, Vector3? heart)
    {
        var camera = world.Find<ICameraController>()!;
        var (here, ways) = (rider.Position, world.Space.Ways);
        if (IsGood(here)) return null;
        List<Neighbour> others = [];
        world.Space.FindNeighbours(rider, Farthest + HalfHorse, others);
        for (var far = Step; far < Farthest; far += Step)
            for (var turn = 0; turn < Bearings; turn++)
            {
                var spot = here + Vector3.Transform(Vector3.UnitZ * far, Angles.Turn(0, Angles.PerTurn * turn / Bearings, 0));
                spot = spot.WithY(world.Space.HeightAt(spot));
                if (HasRoom(spot) && ways.IsReachable(here, spot) && IsGood(spot)) return spot;
            }
        return null;

        bool IsGood(Vector3 spot) => (heart is not { } middle || MathF.Abs(middle.X - spot.X) < middle.Z - spot.Z)
            && !camera.IsCrossed(spot, Arm);

        bool HasRoom(Vector3 spot) => ways.IsFree(spot) && ways.IsFree(spot + rider.Forward * room) && ways.IsFree(spot - rider.Forward * room)
            && !others.Exists(other => Vector2.Distance(other.Spot, Flattening.Flat(spot)) < other.Radius + room);
    }
}
