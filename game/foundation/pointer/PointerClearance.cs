namespace GameModules.Services.PointerRendererService;

/// <summary>Keeps the arrow so many metres higher above its object, because that is tall or has a label.</summary>
/// <param name="label">A child that rises and sinks. The metres then count from that.</param>
public sealed class PointerClearance(float height, SceneObject? label = null) : Component
{
    /// <summary>What the arrow makes room for, if that is not always there. Without it the arrow stays close to its goal.</summary>
    public SceneObject? Passing { get; init; }

    public float Height => Passing is { IsActive: false } ? 0 : height + (label?.LocalPosition.Y ?? 0);
}
