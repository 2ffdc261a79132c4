namespace GameCore.Gameplay.Environment;

/// <summary>Takes on its other shape, once and for good, when somebody first comes near.</summary>
public sealed class BlendShapeInteractor : Component
{
    public required InteractableArea InteractableArea { get; init; }
    public required View View { get; init; }
    public float Duration { get; init; }

    protected override void OnCreated() => InteractableArea.OnAreaEnter += Morph;

    protected override void OnDestroyed() => InteractableArea.OnAreaEnter -= Morph;

    private void Morph(IInteractionEntity entity)
    {
        InteractableArea.OnAreaEnter -= Morph;
        World.Tweens.Number(View.Shapes.X, 1, Duration, share => View.Shapes = View.Shapes with { X = share }).With(Ease.Linear).TiedTo(Object);
    }
}
