using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Guests pay here, as soon as somebody stands behind it.</summary>
public static class Till
{
    /// <param name="isLast">The guests of all shelves meet here before they leave, so nobody may linger.</param>
    public static ChainActorInteractablePlace Build(Site site, bool isLast) =>
        Service.Build(site, queue: 5, CoinSpots.Of(PlaceKind.Till), steps => [Service.Serve(steps, site)], waits: !isLast);

    internal static void Build(Site site) => Build(site, isLast: site.Row.LeadsTo is [{ Kind: PlaceKind.Exit }]);
}
