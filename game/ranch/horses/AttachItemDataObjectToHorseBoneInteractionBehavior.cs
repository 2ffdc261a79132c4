namespace GameCore.Gameplay.Interactable;

/// <summary>Gives the horse things to wear on its way home.</summary>
public sealed class AttachItemDataObjectToHorseBoneInteractionBehavior : HorseInteractionBehavior
{
    public AttachEntry[] Entries { get; init; } = [];

    protected override void Start(IServedHorse horse)
    {
        foreach (var entry in Entries) horse.Wear(new(entry.GetPrefab(), entry.BoneName, entry.PositionOffset, entry.RotationOffset));
        CompleteInteraction();
    }
}
