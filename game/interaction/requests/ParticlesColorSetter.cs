namespace GameModules.InteractableSystem;

/// <summary>Colours every effect on its object and below it, and what is painted on the ground there.</summary>
public sealed class ParticlesColorSetter : Component
{
    public void SetColor(Color color)
    {
        foreach (var effect in Object.All<ParticleEmitter>()) effect.StartColor = color;
        foreach (var mark in Object.All<GroundMark>()) mark.Color = color;
    }
}
