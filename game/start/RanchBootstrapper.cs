namespace GameCore.Gameplay;

/// <summary>The ranch and the garden: the two scenes that guests come to.</summary>
public sealed class RanchBootstrapper : Bootstrapper
{
    /// <summary>Where guests come from.</summary>
    public IReadOnlyList<AutoActorSpawn> AutoActorSpawns { get; init; } = [];

    protected override void InitializeScene()
    {
        Object.FindBelow<HorsePurchaseSpotInitializer>()?.Initialize();
        Object.Get<MountHub>().Initialize();
        foreach (var spawn in AutoActorSpawns) spawn.Initialize();
    }
}
