namespace GameCore.Gameplay;

/// <summary>
/// Starts what belongs to a scene, in an order that counts: what can be paid and cleared, the places, then what is special to the
/// kind of scene. The missions come last, since everything they may point at stands by then.
/// </summary>
public abstract class Bootstrapper : Component, IInitializerManual
{
    public required ProgressControllerInitializer ProgressControllerInitializer { get; init; }
    public required BreakableGroupInitializer BreakableGroupInitializer { get; init; }
    public AreaBlockerInitializer? AreaBlockerInitializer { get; init; }
    public required BuildersInitializer BuildersInitializer { get; init; }
    public TaskLoader? TaskLoader { get; init; }

    public void Initialize()
    {
        ProgressControllerInitializer.Initialize();
        BreakableGroupInitializer.Initialize();
        AreaBlockerInitializer?.Initialize();
        BuildersInitializer.Initialize();
        InitializeScene();
        TaskLoader?.Initialize();
    }

    /// <summary>When screens and pools are ready as well.</summary>
    public void OnInitialized() => BreakableGroupInitializer.Run();

    protected virtual void InitializeScene() { }
}
