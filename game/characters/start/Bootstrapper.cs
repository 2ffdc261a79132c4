namespace GameCore.Gameplay;

/// <summary>
/// Starts what is special to a kind of scene, in an order that counts. The missions come last: everything they may point at
/// stands by then.
/// </summary>
public abstract class Bootstrapper : Component, IInitializerManual
{
    public required BreakableGroupInitializer BreakableGroupInitializer { get; init; }

    public abstract void Initialize();

    /// <summary>When screens and pools are ready as well.</summary>
    public void OnInitialized() => BreakableGroupInitializer.Run();
}
