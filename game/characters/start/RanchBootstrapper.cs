namespace GameCore.Gameplay;

/// <summary>The ranch and the garden: the two scenes that guests come to.</summary>
public sealed class RanchBootstrapper : Bootstrapper
{
    public required ProgressControllerInitializer ProgressControllerInitializer { get; init; }
    public required AreaBlockerInitializer AreaBlockerInitializer { get; init; }
    public required BuildersInitializer BuildersInitializer { get; init; }

    public HorsePurchaseSpotInitializer? HorsePurchaseSpotInitializer { get; init; }
    public required MountHub MountHub { get; init; }

    /// <summary>Where guests come from.</summary>
    public IReadOnlyList<AutoActorSpawn> AutoActorSpawns { get; init; } = [];

    protected override void InitializeScene()
    {
        ProgressControllerInitializer.Initialize();
        BreakableGroupInitializer.Initialize();
        AreaBlockerInitializer.Initialize();
        BuildersInitializer.Initialize();
        HorsePurchaseSpotInitializer?.Initialize();
        MountHub.Initialize();
        foreach (var spawn in AutoActorSpawns) spawn.Initialize();
    }
}
