namespace GameCore.Gameplay;

/// <summary>The ranch and the garden: the two scenes that guests come to.</summary>
public sealed class RanchBootstrapper : Bootstrapper
{
    public HorsePurchaseSpotInitializer? HorsePurchaseSpotInitializer { get; init; }
    public required MountHub MountHub { get; init; }

    /// <summary>Where guests come from.</summary>
    public IReadOnlyList<AutoActorSpawn> AutoActorSpawns { get; init; } = [];

    protected override void InitializeScene()
    {
        HorsePurchaseSpotInitializer?.Initialize();
        MountHub.Initialize();
        foreach (var spawn in AutoActorSpawns) spawn.Initialize();
    }
}
