namespace GameModules.InteractableSystem;

public static class InteractionLayers
{
    /// <summary>Triggers that also notice the horse under a rider. The layer before it marks what can be broken.</summary>
    public const uint Hooves = Layers.First << 1;
}
