namespace GameCore.Gameplay;

/// <summary>
/// Starts what hangs below its object, the scene, in an order that counts: what can be paid and cleared, the places, then what is
/// special to the kind of scene. The missions come last, since everything they may point at stands by then.
/// </summary>
public abstract class Bootstrapper : Component, IInitializerManual
{
    private BreakableGroupInitializer _breakables = null!;

    public void Initialize()
    {
        _breakables = Object.Get<BreakableGroupInitializer>();
        Object.Get<ProgressControllerInitializer>().Initialize();
        _breakables.Initialize();
        Object.FindBelow<AreaBlockerInitializer>()?.Initialize();
        Object.Get<BuildersInitializer>().Initialize();
        InitializeScene();
        Object.FindBelow<TaskLoader>()?.Initialize();
    }

    /// <summary>When screens and pools are ready as well.</summary>
    public void OnInitialized() => _breakables.Run();

    protected virtual void InitializeScene() { }
}
