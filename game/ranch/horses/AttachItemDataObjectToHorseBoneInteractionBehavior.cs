/*
 * Turns the entries into finery, hands all of it to the horse in one call and completes within
 * Start.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Gives the horse things to wear on its way home.</summary>
public sealed class AttachItemDataObjectToHorseBoneInteractionBehavior : HorseInteractionBehavior
{
    private Finery[]? _given;

    public AttachEntry[] Entries { get; init; } = [];

    protected override void Start(IServedHorse horse)
    {
        _given ??= new Finery[Entries.Length];
        // Refills the same array on each start; an entry without a template throws before the
        // horse wears anything.
        for (var i = 0; i < Entries.Length; i++)
            _given[i] = new(Entries[i].GetPrefab(), Entries[i].BoneName, Entries[i].PositionOffset, Entries[i].RotationOffset);
        horse.Wear(_given);
        CompleteInteraction();
    }
}
