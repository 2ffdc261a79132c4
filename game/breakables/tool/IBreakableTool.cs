namespace GameModules.BreakableSystem;

public interface IBreakableTool
{
    SceneObject Transform { get; }

    void Initialize();

    /// <summary>On a longer handle it reaches the ground from the saddle. It has to be in somebody's hand.</summary>
    void Lengthen(bool isLong);

    /// <summary>Hits everything within reach. False when there is nothing that it is strong enough for; the thing that was meant then says so.</summary>
    bool TryHit(BreakableItem meant);
}
