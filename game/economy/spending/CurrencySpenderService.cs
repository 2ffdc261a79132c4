/*
 * Pays debts out of the wallet in timed chunks and lets pooled pieces fly to show it. Spend is a
 * routine that picks a payable debt, takes a chunk, reports it, removes it from the wallet and
 * waits, over and over. SpawnCurrencyItem moves no money, and its pieces come back through Land.
 */
namespace GameModules.ResourceSpending;

internal sealed class CurrencySpenderService(World world, CurrencySpenderData data, IPoolService poolService, IGameResourcesService resourcesService)
    : ICurrencySpenderService
{
    private Spares<Flight> Flights => field ??= new(() => new(this));

    public IEnumerator<Wait> Spend(
        IReadOnlyList<BigResourceData> resources, float moveSpeedMultiplier, Action<BigResourceData>? onResourcesAdded, Action? onSpendEnd)
    {
        // The preset is chosen by the whole amount and stays the same while the debt shrinks.
        List<Debt> owed = [.. resources.Select(resource => new Debt(resource.Type, resource.Value, data.GetPreset(resource.Value)))];
        var start = world.Clock.Time;
        var share = 0f;
        while (Find(owed) is { } debt)
        {
            // A single unit at share 0, whatever the curves would give.
            var chunk = Take(owed, debt, share == 0 ? 1 : debt.Speed.ChunkAt(share));
            onResourcesAdded?.Invoke(chunk);
            resourcesService.RemoveResource(chunk);
            yield return Wait.Seconds(debt.Speed.PauseAt(share));
            // Time runs on across currencies, so a later debt does not start slowly again. With a
            // reduction time of 4 and a multiplier of 1, 2 seconds give 0.5; linear pauses from
            // 0.1 to 0.01 are then 0.055.
            share = Math.Clamp((float)(world.Clock.Time - start) * moveSpeedMultiplier / debt.Speed.MoveOneItemPauseReductionTime, 0, 1);
        }
        onSpendEnd?.Invoke();
    }

    public void SpawnCurrencyItem(Template template, SceneObject spawnPoint, SceneObject targetPoint, ref double lastSpawnTime, Action? onComplete)
    {
        // The time is kept by the caller, so each payer has his own cooldown. A skipped piece
        // leaves it unchanged.
        if (world.Clock.Time < lastSpawnTime + data.CurrencySpawnCooldown)
        {
            onComplete?.Invoke();
            return;
        }
        lastSpawnTime = world.Clock.Time;
        var item = poolService.Spawn<IResourceItem>(template, spawnPoint.Position + Vector3.UnitY, Quaternion.Identity);
        var flight = Flights.Take();
        flight.Item = item;
        flight.OnComplete = onComplete;
        item.MoveTo(targetPoint, flight.Land);
    }

    /// <summary>The first debt that the wallet can pay.</summary>
    private Debt? Find(List<Debt> owed)
    {
        foreach (var debt in owed)
            if (resourcesService.GetCount(debt.Currency) > 0) return debt;
        return null;
    }

    private BigResourceData Take(List<Debt> owed, Debt debt, PlaceValueNumberInt most)
    {
        // The smallest of the three, so neither debt nor wallet falls below zero: most 10, owed 7,
        // held 3 gives 3 and leaves 4 owed.
        var chunk = MathPV.Min(most, debt.Rest, resourcesService.GetCount(debt.Currency));
        debt.Rest -= chunk;
        if (debt.Rest <= 0) owed.Remove(debt);
        return new(debt.Currency, chunk);
    }

    private void Land(Flight flight)
    {
        // Read first, since the flight is emptied and given back before the callback, which may
        // itself send off another piece.
        var onComplete = flight.OnComplete;
        poolService.Despawn(flight.Item!.Transform);
        flight.Item = null;
        flight.OnComplete = null;
        Flights.GiveBack(flight);
        onComplete?.Invoke();
    }

    /// <summary>A piece on its way. Used again, since they are many.</summary>
    private sealed class Flight
    {
        public Flight(CurrencySpenderService service) => Land = () => service.Land(this);

        public Action Land { get; }
        public IResourceItem? Item { get; set; }
        public Action? OnComplete { get; set; }
    }

    /// <summary>What is still owed of one currency. Few planks leave one by one, however much money leaves before them.</summary>
    private sealed class Debt(CurrencyType currency, PlaceValueNumberInt rest, CurrencySpendMoveData speed)
    {
        public CurrencyType Currency => currency;
        public PlaceValueNumberInt Rest { get; set; } = rest;
        public CurrencySpendMoveData Speed => speed;
    }
}
