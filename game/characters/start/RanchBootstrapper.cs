namespace GameCore.Gameplay;

/// <summary>The ranch and the garden: the two scenes that guests come to.</summary>
public sealed class RanchBootstrapper : Bootstrapper
{
    public required ProgressControllerInitializer ProgressControllerInitializer { get; init; }
    public required AreaBlockerInitializer AreaBlockerInitializer { get; init; }
    public required BuildersInitializer BuildersInitializer { get; init; }

    public override void Initialize()
    {
        ProgressControllerInitializer.Initialize();
        BreakableGroupInitializer.Initialize();
        AreaBlockerInitializer.Initialize();
        BuildersInitializer.Initialize();
    }
}
