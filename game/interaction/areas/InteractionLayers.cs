namespace GameModules.InteractableSystem;

public static class InteractionLayers
{
    /// <summary>The horse under a rider, and all triggers that notice it. The layer before it marks what can be broken.</summary>
    public const uint Hooves = Layers.First << 1;

    /// <summary>What is solid, and so low that a ridden horse leaps over it.</summary>
    public const uint Hurdles = Layers.First << 2;
}
