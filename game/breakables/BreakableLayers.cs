namespace GameModules.BreakableSystem;

public static class BreakableLayers
{
    /// <summary>The triggers by which things are found that can be broken.</summary>
    public const uint Item = Layers.First;
}
