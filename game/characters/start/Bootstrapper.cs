namespace GameCore.Gameplay;

/// <summary>
/// Starts what is special to a kind of scene, in an order that counts. The missions come last: everything they may point at
/// stands by then.
/// </summary>
public abstract class Bootstrapper : Component, IInitializerManual
{
    public required BreakableGroupInitializer BreakableGroupInitializer { get; init; }

    public TaskLoader? TaskLoader { get; init; }

    public void Initialize()
    {
        InitializeScene();
        TaskLoader?.Initialize();
    }

    /// <summary>When screens and pools are ready as well.</summary>
    public void OnInitialized() => BreakableGroupInitializer.Run();

    protected abstract void InitializeScene();
}
