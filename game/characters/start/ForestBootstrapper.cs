namespace GameCore.Gameplay;

public sealed class ForestBootstrapper : Bootstrapper
{
    public required ProgressControllerInitializer ProgressControllerInitializer { get; init; }
    public required BuildersInitializer BuildersInitializer { get; init; }

    public override void Initialize()
    {
        ProgressControllerInitializer.Initialize();
        BreakableGroupInitializer.Initialize();
        BuildersInitializer.Initialize();
    }
}
