/*
 * Puts the avatar source of the drawn item on the horse at BoneName, so PrefabGenerator must have
 * drawn before this step starts. If nothing was drawn, or the item has no avatar source, an error
 * is logged and the chain still goes on.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Gives the horse to wear what an earlier step has drawn for it.</summary>
internal sealed class AttachObjectToHorseBoneInteractionBehavior : HorseInteractionBehavior
{
    public required GenerateItemDataWeightedEntryInteractionBehavior PrefabGenerator { get; init; }
    public required string BoneName { get; init; }
    public Vector3 PositionOffset { get; init; }

    /// <summary>Degrees.</summary>
    public Vector3 RotationOffset { get; init; }

    protected override void Start(IServedHorse horse)
    {
        if (PrefabGenerator.GeneratedEntry?.Value?.AvatarSource is { } drawn)
            horse.Wear([new(drawn, BoneName, PositionOffset, RotationOffset)]);
        else World.Log.Error($"[{GetType().Name}] {Object.Path}: nothing has been drawn that a horse could wear.");
        CompleteInteraction();
    }
}
