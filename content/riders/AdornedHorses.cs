namespace Content.Riders;

/// <summary>Whoever rides in has been to the market before: the more of its shelves stand, the more horses wear something from there.</summary>
internal sealed class AdornedHorses(AutoActorSpawn guests, AdornedHorses.Shelf[] shelves) : Component
{
    /// <summary>Where it is sold, and what that is.</summary>
    public sealed record Shelf(SceneObject Place, Finery[] Worn);

    protected override void OnCreated() => guests.OnSpawned += Adorn;

    protected override void OnDestroyed() => guests.OnSpawned -= Adorn;

    private void Adorn(IActor guest)
    {
        if (guest is not HorseActor { IsReward: false } horse) return; // who is famous has jewels of her own
        var choice = World.LookChance.Next(shelves.Count(static shelf => shelf.Place.Active) + 1);
        foreach (var shelf in shelves)
            if (shelf.Place.Active && choice-- == 0)
                horse.Wear(shelf.Worn);
    }
}
