namespace GameModules.GameResources;

/// <summary>A burst that carries an amount. It only tells when it is done: whoever spawned it gives it back.</summary>
public sealed class IncomePoolableParticle : Component, IPoolable
{
    private readonly Action _end;
    private Tween _ending;

    public IncomePoolableParticle() => _end = BackToPool;

    public required ParticleEmitter Particle { get; init; }
    public bool AutoDespawn { get; init; } = true;

    /// <summary>Longer than its particles live, so that each of them is still told of.</summary>
    public float WaitTime { get; init; } = 1.5f;

    public PlaceValueNumberInt Income { get; set; }

    public event Action<IncomePoolableParticle>? OnSpawned, OnDespawned;

    /// <summary>Whole shares that add up to the amount; the first ones get what is left over.</summary>
    public static PlaceValueNumberInt[] DivideIncome(PlaceValueNumberInt income, int partsCount)
    {
        var shares = new PlaceValueNumberInt[partsCount];
        for (var i = 0; i < partsCount; i++) shares[i] = ShareOf(income, partsCount, i);
        return shares;
    }

    public static PlaceValueNumberInt ShareOf(PlaceValueNumberInt income, int partsCount, int number) =>
        income / partsCount + (income % partsCount > number ? 1 : 0);

    public static PlaceValueNumberInt[] RepeatIncome(PlaceValueNumberInt incomePerItem, int count)
    {
        var shares = new PlaceValueNumberInt[count];
        Array.Fill(shares, incomePerItem);
        return shares;
    }

    public void SetIncomeValue(PlaceValueNumberInt income) => Income = income;

    public void BackToPool()
    {
        _ending.Stop();
        Particle.Stop(clear: true);
        Income = 0;
        OnDespawned?.Invoke(this);
    }

    public void OnSpawn()
    {
        OnSpawned?.Invoke(this);
        if (AutoDespawn) _ending = World.Tweens.Call(WaitTime, _end).TiedTo(Object);
    }

    public void OnDespawn() => _ending.Stop();
}
