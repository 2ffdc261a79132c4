namespace GameCore.Gameplay.Interactable;

/// <summary>Finds a bone of the horse, so that a later step can hang something on it.</summary>
public sealed class GetHorseBoneInteractionBehavior : HorseInteractionBehavior, ITransformGetter
{
    private SceneObject? _cachedTransform;

    public required string Bone { get; init; }

    public SceneObject? GetTransform() => _cachedTransform;

    protected override void Start(IServedHorse horse)
    {
        _cachedTransform = horse.VisualController.FindBone(Bone);
        if (_cachedTransform == null) World.Log.Error($"[{GetType().Name}] {Object.Path}: a horse has no bone {Bone}.");
        CompleteInteraction();
    }
}
