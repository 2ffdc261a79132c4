namespace Content.Guests;

/// <summary>Where guests on foot come from, one stream for each place that they go to first.</summary>
public static class Entrance
{
    private const int MostAtOnce = 6;

    /// <summary>Seconds between two guests. Three strolling streams are as many as one till and one carrier can serve.</summary>
    public static readonly Vector2 Brisk = new(3.5f, 6), Strolling = new(8, 10);

    /// <summary>Who comes home finds guests there.</summary>
    public static readonly Vector2 AtOnce = new(0, 0.2f);

    public static AutoActorSpawn Build(
        SceneObject place,
        Template guest,
        CustomerStylesData clothes,
        ActorInteractablePlace goal,
        ActorInteractablePlace wayOut,
        Vector2? interval = null)
    {
        var guests = place.Add(new AutoActorSpawn
        {
            MaxSpawnCount = MostAtOnce,
            SpawnDelay = interval ?? Brisk,
            FirstDelay = AtOnce,
            ActorFactory = place.Add(new CustomerActorFactory
            {
                CustomersWorldHolder = place,
                Destinations = [goal],
                ActorTemplate = guest,
                CustomerStyles = clothes,
                Exit = wayOut,
            }),
        });
        place.Add(new UnseenWays { Guests = guests, Goal = goal.Object.Get<ActorHolder>().Object, Home = wayOut.Object.Get<ActorDespawner>() });
        return guests;
    }
}
