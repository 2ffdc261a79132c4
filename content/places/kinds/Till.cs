namespace Content.Places;

/// <summary>Guests pay here first, as soon as somebody stands behind it.</summary>
public static class Till
{
    public static ChainActorInteractablePlace Build(Site site) =>
        Service.Build(site, queue: 5, pile: new(-1.9f, 0, -1.5f), steps => [Service.Serve(steps, site)]);
}
