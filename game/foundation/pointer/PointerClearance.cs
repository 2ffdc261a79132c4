namespace GameModules.Services.PointerRendererService;

/// <summary>Keeps the arrow so many metres higher above its object, because that is tall or has a label.</summary>
public sealed class PointerClearance(float height) : Component
{
    public float Height => height;
}
