namespace GameModules.ResourceSpending;

public sealed class CurrencySpenderService(World world, CurrencySpenderData data, IPoolService poolService, IGameResourcesService resourcesService)
    : ICurrencySpenderService
{
    private readonly Stack<Flight> _flights = new();

    public IEnumerator<Wait> Spend(
        IReadOnlyList<BigResourceData> resources, float moveSpeedMultiplier, Action<BigResourceData>? onResourcesAdded, Action? onSpendEnd)
    {
        List<BigResourceData> owed = [.. resources];
        var preset = data.GetPreset(owed.Max().Value);
        var (start, share) = (world.Clock.Time, 0f);
        while (TryTake(owed, share == 0 ? 1 : preset.ChunkAt(share), out var chunk))
        {
            onResourcesAdded?.Invoke(chunk);
            resourcesService.RemoveResource(chunk);
            yield return Wait.Seconds(preset.PauseAt(share));
            share = Math.Clamp((float)(world.Clock.Time - start) * moveSpeedMultiplier / preset.MoveOneItemPauseReductionTime, 0, 1);
        }
        onSpendEnd?.Invoke();
    }

    public void SpawnCurrencyItem(Template template, SceneObject spawnPoint, SceneObject targetPoint, ref double lastSpawnTime, Action? onComplete)
    {
        if (world.Clock.Time < lastSpawnTime + data.CurrencySpawnCooldown)
        {
            onComplete?.Invoke();
            return;
        }
        lastSpawnTime = world.Clock.Time;
        var item = poolService.Spawn<IResourceItem>(template, spawnPoint.Position + Vector3.UnitY, Quaternion.Identity);
        if (!_flights.TryPop(out var flight)) flight = new Flight(this);
        (flight.Item, flight.OnComplete) = (item, onComplete);
        item.MoveTo(targetPoint, flight.Land);
    }

    /// <summary>Takes a chunk off the first debt that the wallet can pay.</summary>
    private bool TryTake(List<BigResourceData> owed, PlaceValueNumberInt most, out BigResourceData chunk)
    {
        for (var i = 0; i < owed.Count; i++)
        {
            var (currency, rest) = owed[i];
            var count = resourcesService.GetCount(currency);
            if (count <= 0) continue;
            chunk = new(currency, MathPV.Min(most, rest, count));
            owed[i] = new(currency, rest - chunk.Value);
            if (owed[i].Value <= 0) owed.RemoveAt(i);
            return true;
        }
        chunk = default;
        return false;
    }

    private void Land(Flight flight)
    {
        var onComplete = flight.OnComplete;
        poolService.Despawn(flight.Item!.Transform);
        (flight.Item, flight.OnComplete) = (null, null);
        _flights.Push(flight);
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
}
