namespace GameCore.Gameplay.AI;

/// <summary>
/// Spares guests the part of the road that nobody sees: they come from just beyond the edge of the picture, and are gone once they
/// have passed it on their way home. Only so many are here at once, and on a long road they would all be under way while their place waits.
/// </summary>
/// <param name="homeMargin">The share of the picture by which a guest has to be beyond its edge, so that nothing of him is seen to vanish.</param>
public abstract class UnseenTravel(float homeMargin) : Component
{
    protected const float Stride = 1; // metres between the spots that are tried
    private const float LookEvery = 0.5f; // seconds

    private SceneLoader? _loader;

    public required AutoActorSpawn Guests { get; init; }

    public required IActorDespawner Home { get; init; }

    protected override void OnEnabled()
    {
        Guests.OnSpawned += BringNear;
        Run(SeeOff());
    }

    protected override void OnDisabled() => Guests.OnSpawned -= BringNear;

    /// <summary>Puts a new guest as far ahead on his way as is still out of sight.</summary>
    protected abstract void BringNear(IActor actor);

    protected abstract bool IsGoingHome(IActor actor);

    /// <summary>Nothing is while the loading screen still covers the scene, so guests are already there when it opens.</summary>
    protected bool IsSeen(Vector3 spot, float margin) =>
        _loader is not { LoadingState: LoadingState.Loading or LoadingState.Loaded } && World.Views.IsSeen(spot, margin);

    private IEnumerator<Wait> SeeOff()
    {
        while (true)
        {
            yield return Wait.Seconds(LookEvery);
            for (var i = Guests.SpawnedActors.Count - 1; i >= 0; i--)
            {
                var guest = Guests.SpawnedActors[i];
                if (IsGoingHome(guest) && !IsSeen(guest.Object.Position, homeMargin)) Home.Despawn(guest);
            }
        }
    }

    [Inject]
    private void Construct(SceneLoader? loader = null) => _loader = loader;
}
