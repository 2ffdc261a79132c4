namespace GameModules.Services.PointerRendererService;

/// <summary>Keeps the arrow so many metres higher above its object, because that is tall or has a label.</summary>
/// <param name="label">A child that rises and sinks. The metres then count from that.</param>
public sealed class PointerClearance(float height, SceneObject? label = null) : Component
{
    public float Height => height + (label?.LocalPosition.Y ?? 0);
}
