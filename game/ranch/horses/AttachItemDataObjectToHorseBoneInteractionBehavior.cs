namespace GameCore.Gameplay.Interactable;

/// <summary>Gives the horse things to wear on its way home.</summary>
public sealed class AttachItemDataObjectToHorseBoneInteractionBehavior : HorseInteractionBehavior
{
    public AttachEntry[] Entries { get; init; } = [];

    protected override void Start(IServedHorse horse)
    {
        horse.Wear([.. Entries.Select(entry => new Finery(entry.GetPrefab(), entry.BoneName, entry.PositionOffset, entry.RotationOffset))]);
        CompleteInteraction();
    }
}
