namespace GameModules.InteractableSystem;

internal static class InteractionEntityTypes
{
    /// <summary>A figure passes when it has no kind that the mask lacks. So one of no kind passes everywhere.</summary>
    public static bool Admits(this InteractionEntityType mask, InteractionEntityType kind) => (kind & ~mask) == 0;

    public static bool Admits(this InteractionEntityType mask, IInteractionEntity entity) => mask.Admits(entity.Interactor.EntityType);
}
