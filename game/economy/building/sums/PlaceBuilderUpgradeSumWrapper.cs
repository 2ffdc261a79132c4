namespace GameModules.ResourceSpending;

/// <summary>Drives one thing by the sum of the levels of several places. Those that are not built count nothing.</summary>
public sealed class PlaceBuilderUpgradeSumWrapper : Component
{
    public required IReadOnlyList<PlaceBuilder> PlaceBuilders { get; init; }
    public required IUpgradableObject Target { get; init; }

    public void Initialize()
    {
        foreach (var builder in PlaceBuilders) builder.OnPlaced += Upgrade;
        Target.RestoreUpgrade(Sum());
    }

    protected override void OnDestroyed()
    {
        foreach (var builder in PlaceBuilders) builder.OnPlaced -= Upgrade;
    }

    private void Upgrade(object sender, PlaceBuilderEventArgs args) => Target.Upgrade(Sum());

    private int Sum()
    {
        var sum = 0;
        foreach (var builder in PlaceBuilders)
            if (builder.IsPlaced) sum += builder.Level;
        return sum;
    }
}
