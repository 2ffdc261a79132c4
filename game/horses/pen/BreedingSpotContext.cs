namespace GameCore.Gameplay.Breeding;

/// <summary>The horses that are seen in a pen.</summary>
public sealed class BreedingSpotContext
{
    public BreedingHorse? FirstParentHorse { get; set; }
    public BreedingHorse? SecondParentHorse { get; set; }
    public BreedingHorse? ChildHorse { get; set; }

    /// <summary>Whose foal it is, for its reveal. No record keeps that once the parents have left, so a later visit does not know.</summary>
    public IReadOnlyList<string> ParentIDs { get; set; } = [];
}
