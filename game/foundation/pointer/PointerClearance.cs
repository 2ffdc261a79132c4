namespace GameModules.Services.PointerRendererService;

/// <summary>Keeps the arrow so many metres higher above its object, because that is tall or has a label.</summary>
/// <param name="label">A canvas that rises and sinks. The metres then count from that, and nothing is kept free while it cannot be seen.</param>
public sealed class PointerClearance(float height, SceneObject? label = null) : Component
{
    private const float Seen = 0.5f;

    public float Height => IsThere ? height + (label?.LocalPosition.Y ?? 0) : 0;

    private bool IsThere => label?.Find<Canvas>() is not { Opacity: < Seen };
}
