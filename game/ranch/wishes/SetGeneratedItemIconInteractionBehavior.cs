/*
 * Puts the icon of the drawn item on the progress bar for each listed state, then completes at
 * once; the draw must have happened before.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Shows on a bar what was drawn.</summary>
public sealed class SetGeneratedItemIconInteractionBehavior : InteractionBehaviorBase
{
    public IReadOnlyList<InteractionProgressBarWUI.State> InvolvedStates { get; init; } = [];
    public required GenerateItemDataWeightedEntryInteractionBehavior FilterGenerator { get; init; }
    public required InteractionProgressBarWUI ProgressBar { get; init; }

    public override void StartInteraction()
    {
        // A missing entry, value or icon leaves the bar untouched.
        if (FilterGenerator.GeneratedEntry?.Value?.Icon is { } icon)
            for (var i = 0; i < InvolvedStates.Count; i++) ProgressBar.SetIcon(InvolvedStates[i], icon);
        CompleteInteraction();
    }
}
