namespace GameCore.Gameplay.Interactable;

/// <summary>Shows on a bar what was drawn.</summary>
public sealed class SetGeneratedItemIconInteractionBehavior : InteractionBehaviorBase
{
    public IReadOnlyList<InteractionProgressBarWUI.State> InvolvedStates { get; init; } = [];
    public required GenerateItemDataWeightedEntryInteractionBehavior FilterGenerator { get; init; }
    public required InteractionProgressBarWUI ProgressBar { get; init; }

    public override void StartInteraction()
    {
        if (FilterGenerator.GeneratedEntry?.Value?.Icon is { } icon)
            foreach (var state in InvolvedStates) ProgressBar.SetIcon(state, icon);
        CompleteInteraction();
    }
}
