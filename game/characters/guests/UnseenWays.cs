namespace GameCore.Gameplay.AI;

/// <summary>For guests on foot.</summary>
public sealed class UnseenWays() : UnseenTravel(homeMargin: 0.3f)
{
    private const float ShortestWalk = 6; // metres
    private const float Margin = 0.1f; // of the picture, with room for head and shadow

    private readonly Way _way = new();

    /// <summary>The place to which they go first.</summary>
    public required SceneObject Goal { get; init; }

    protected override bool IsGoingHome(IActor actor) => actor is CustomerActor { Destination: DespawnActorInteractablePlace };

    /// <summary>Goes back from the goal along the way, to the first spot that is out of sight.</summary>
    protected override void BringNear(IActor actor)
    {
        if (actor is not CustomerActor guest || !World.Space.Ways.Find(guest.Object.Position, Goal.Position, _way)) return;
        for (var corner = _way.Corners.Count - 1; corner > 0; corner--)
        {
            var (from, to) = (_way.Corners[corner], _way.Corners[corner - 1]);
            for (var (walked, length) = (0f, Vector3.Distance(from, to)); walked < length; walked += Stride)
            {
                var spot = Vector3.Lerp(from, to, walked / length);
                if (Vector3.Distance(spot, Goal.Position) < ShortestWalk || IsSeen(spot, Margin)) continue;
                guest.NavMeshNavigator.SetToNavMesh(spot);
                return;
            }
        }
    }
}
