using Content.Tables;

namespace Content.Places;

/// <summary>Guests pay here, as soon as somebody stands behind it.</summary>
public static class Till
{
    public static ChainActorInteractablePlace Build(Site site)
    {
        var isLast = site.Row.LeadsTo is [{ Kind: PlaceKind.Exit }]; // the guests of all shelves meet there, so nobody may linger
        return Service.Build(site, queue: 5, pile: new(-1.9f, 0, -1.5f), steps => [Service.Serve(steps, site)], waits: !isLast);
    }
}
