namespace Content.Guests;

/// <summary>Where guests on foot come from, one stream for each till.</summary>
public static class Entrance
{
    private const int MostAtOnce = 6;

    private static readonly Vector2 Interval = new(3.5f, 6);

    public static AutoActorSpawn Build(
        SceneObject place,
        Template guest,
        CustomerStylesData clothes,
        ActorInteractablePlace till,
        ActorInteractablePlace wayOut)
    {
        var guests = place.Add(new AutoActorSpawn
        {
            MaxSpawnCount = MostAtOnce,
            SpawnDelay = Interval,
            ActorFactory = place.Add(new CustomerActorFactory
            {
                CustomersWorldHolder = place, Destinations = [till], ActorTemplate = guest, CustomerStyles = clothes, Exit = wayOut,
            }),
        });
        place.Add(new UnseenWays { Guests = guests, Goal = till.Object.Get<ActorHolder>().Object, Home = wayOut.Object.Get<ActorDespawner>() });
        return guests;
    }
}
