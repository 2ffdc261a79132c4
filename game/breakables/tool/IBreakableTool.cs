namespace GameModules.BreakableSystem;

public interface IBreakableTool
{
    SceneObject Transform { get; }

    void Initialize();

    /// <summary>Hits everything within reach. False when there is nothing that it is strong enough for.</summary>
    bool TryHit();
}
