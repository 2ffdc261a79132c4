namespace GameCore.Gameplay.AI;

/// <summary>
/// Spares horses the part of the road that nobody sees: they come from just beyond the edge of the picture, and are gone once they
/// have passed it on their way home. Only so many are here at once, and on a long road they would all be riding while the place waits.
/// </summary>
public sealed class UnseenRides : Component
{
    private const float Stride = 1, ShortestRide = 7; // metres
    private const float Margin = 0.2f, HomeMargin = 0.35f, LookEvery = 0.5f; // shares of the picture, with room for horse and rider; seconds

    public required AutoActorSpawn Guests { get; init; }

    public required IActorDespawner Home { get; init; }

    protected override void OnEnabled()
    {
        Guests.OnSpawned += BringNear;
        Run(SeeOff());
    }

    protected override void OnDisabled() => Guests.OnSpawned -= BringNear;

    /// <summary>Goes back from its spot in the queue, to the first place on the road that is out of sight. What it has passed has happened to it.</summary>
    private void BringNear(IActor actor)
    {
        if (actor is not HorseActor horse) return;
        horse.FrameStep(0); // it chooses its road
        if (horse.SplineNavigator.Follower is not { Spline: { } road } follower || horse.Destination == null) return;
        var distance = follower.To * road.Length - ShortestRide;
        while (distance > 0 && World.Views.IsSeen(road.At(distance), Margin)) distance -= Stride;
        if (distance > 0) follower.Move(distance);
        horse.Object.Find<HorseHeading>()?.Align();
    }

    private IEnumerator<Wait> SeeOff()
    {
        while (true)
        {
            yield return Wait.Seconds(LookEvery);
            for (var i = Guests.SpawnedActors.Count - 1; i >= 0; i--)
                if (Guests.SpawnedActors[i] is HorseActor { IsGoingHome: true } horse && !World.Views.IsSeen(horse.Object.Position, HomeMargin))
                    Home.Despawn(horse);
        }
    }
}
