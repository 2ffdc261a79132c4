namespace GameModules.InteractableSystem;

/// <summary>Colours every effect on its object and below it.</summary>
internal sealed class ParticlesColorSetter : Component
{
    public void SetColor(Color color)
    {
        foreach (var effect in Object.All<ParticleEmitter>()) effect.StartColor = color;
    }
}
