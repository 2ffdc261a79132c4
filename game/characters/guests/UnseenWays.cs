namespace GameCore.Gameplay.AI;

/// <summary>
/// Spares guests the part of the road that nobody sees: they come from just beyond the edge of the picture, and are gone once they
/// have passed it on their way home. Only so many are here at once, and on a long road they would all be walking while the till waits.
/// </summary>
public sealed class UnseenWays : Component
{
    private const float Stride = 1, ShortestWalk = 6; // metres
    private const float Margin = 0.1f, HomeMargin = 0.3f, LookEvery = 0.5f; // shares of the picture, with room for head and shadow; seconds

    private readonly Way _way = new();

    public required AutoActorSpawn Guests { get; init; }

    /// <summary>The place to which they go first.</summary>
    public required SceneObject Goal { get; init; }

    public required IActorDespawner Home { get; init; }

    protected override void OnEnabled()
    {
        Guests.OnSpawned += BringNear;
        Run(SeeOff());
    }

    protected override void OnDisabled() => Guests.OnSpawned -= BringNear;

    /// <summary>Goes back from the goal along the way, to the first spot that is out of sight.</summary>
    private void BringNear(IActor actor)
    {
        if (actor is not CustomerActor guest || !World.Space.Ways.Find(guest.Object.Position, Goal.Position, _way)) return;
        for (var corner = _way.Corners.Count - 1; corner > 0; corner--)
        {
            var (from, to) = (_way.Corners[corner], _way.Corners[corner - 1]);
            for (var (walked, length) = (0f, Vector3.Distance(from, to)); walked < length; walked += Stride)
            {
                var spot = Vector3.Lerp(from, to, walked / length);
                if (Vector3.Distance(spot, Goal.Position) < ShortestWalk || World.Views.IsSeen(spot, Margin)) continue;
                guest.NavMeshNavigator.SetToNavMesh(spot);
                return;
            }
        }
    }

    private IEnumerator<Wait> SeeOff()
    {
        while (true)
        {
            yield return Wait.Seconds(LookEvery);
            for (var i = Guests.SpawnedActors.Count - 1; i >= 0; i--)
                if (Guests.SpawnedActors[i] is CustomerActor { Destination: DespawnActorInteractablePlace } guest
                    && !World.Views.IsSeen(guest.Object.Position, HomeMargin))
                    Home.Despawn(guest);
        }
    }
}
