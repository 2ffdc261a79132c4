using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>A guest takes one of the things from the shelf, pays for it and goes on. The rider or a helper fills the shelf.</summary>
public static class Stand
{
    private const float ChoosingTime = 1;

    private static readonly Vector3 Counter = new(0, 0.95f, 0.3f);

    public static ChainActorInteractablePlace Build(Site site)
    {
        var shelf = Handover.Delivery(site, Counter);
        return Service.Build(site, queue: 3, CoinSpots.Of(PlaceKind.Stand), steps =>
        [
            Service.Wish(steps, site, shelf),
            .. Service.Take(steps, site, shelf),
            steps.Add(new DelayInteractionBehavior { Delay = ChoosingTime }),
        ]);
    }
}
