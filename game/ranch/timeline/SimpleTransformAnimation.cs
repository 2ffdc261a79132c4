namespace GameCore.Gameplay.Interactable;

/// <summary>What begins at one moment of a timeline. Any of its parts may be left out.</summary>
public sealed record SimpleTransformAnimation(float InsertAtSeconds = 0)
{
    public TransformAnimationNode? Position { get; init; }
    public TransformAnimationNode? Rotation { get; init; }
    public TransformAnimationNode? Scale { get; init; }
    public VFXAnimationNode? VFX { get; init; }
    public TweenComponentNode? TweenComponent { get; init; }
    public AudioAnimationNode? Audio { get; init; }
}
