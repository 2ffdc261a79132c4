namespace GameCore.Gameplay.Building;

/// <summary>Lets one thing follow the sum of what its sources report.</summary>
internal sealed class UpgradeSumWrapper : Component
{
    public List<UpgradeSumSource> Sources { get; } = [];
    public required IUpgradableObject Target { get; init; }

    public void RestoreUpgrade() => Target.RestoreUpgrade(Sum());

    public void Upgrade() => Target.Upgrade(Sum());

    private int Sum()
    {
        var sum = 0;
        foreach (var source in Sources) sum += source.Level;
        return sum;
    }
}
