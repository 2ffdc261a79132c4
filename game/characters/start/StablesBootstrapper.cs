namespace GameCore.Gameplay;

public sealed class StablesBootstrapper : Bootstrapper
{
    public required ProgressControllerInitializer ProgressControllerInitializer { get; init; }
    public required BuildersInitializer BuildersInitializer { get; init; }

    protected override void InitializeScene()
    {
        ProgressControllerInitializer.Initialize();
        BreakableGroupInitializer.Initialize();
        BuildersInitializer.Initialize();
    }
}
