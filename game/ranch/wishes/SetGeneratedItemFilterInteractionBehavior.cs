/*
 * Takes the entry that the generator has already drawn and hands its kind to the holder as a
 * filter of one, so the draw must come before this step.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>From now on the holder takes only the kind that was drawn.</summary>
public sealed class SetGeneratedItemFilterInteractionBehavior : InteractionBehaviorBase
{
    private readonly ItemData[] _only = new ItemData[1];

    public required GenerateItemDataWeightedEntryInteractionBehavior FilterGenerator { get; init; }
    public required IItemHolder ItemHolder { get; init; }

    public event Action<ItemData>? OnFilterSet;

    public override void StartInteraction()
    {
        // With nothing drawn, the holder's filter is left alone and no event is raised, yet the
        // interaction still completes.
        if (FilterGenerator.GeneratedEntry?.Value is { } kind)
        {
            _only[0] = kind;
            ItemHolder.SetItemFilter(false, _only);
            OnFilterSet?.Invoke(kind);
        }
        CompleteInteraction();
    }
}
