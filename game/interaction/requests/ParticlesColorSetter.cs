namespace GameModules.InteractableSystem;

/// <summary>Colours every effect on its object and below it, and what is painted on the ground there.</summary>
public sealed class ParticlesColorSetter : Component
{
    private readonly List<ParticleEmitter> _effects = [];
    private readonly List<GroundMark> _marks = [];

    public void SetColor(Color color)
    {
        Object.FindAll(_effects);
        Object.FindAll(_marks);
        foreach (var effect in _effects) effect.StartColor = color;
        foreach (var mark in _marks) mark.Color = color;
        _effects.Clear();
        _marks.Clear();
    }
}
