/*
 * Asks the builders in turn and combines the answers by the condition operator.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Branches on whether places are built, up to a level.</summary>
public sealed class IfPlacedPlaceBuilderInteractionBehavior : ConditionBaseInteractionBehavior
{
    private Predicate<IPlaceBuilder>? _isBuilt;

    public IReadOnlyList<IPlaceBuilder> PlaceBuilders { get; init; } = [];

    public int RequiredLevel { get; init; }

    /// <summary>
    /// With an empty list, Or gives false and any other operator true. The delegate is kept for
    /// later questions.
    /// </summary>
    public override bool AssertCondition() => ConditionOperator.Combine(PlaceBuilders, _isBuilt ??= IsBuilt);

    private bool IsBuilt(IPlaceBuilder builder) => builder.IsPlaced && builder.Level >= RequiredLevel;
}
