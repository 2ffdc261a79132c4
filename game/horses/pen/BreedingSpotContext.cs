namespace GameCore.Gameplay.Breeding;

/// <summary>The horses that are seen in a pen.</summary>
public sealed class BreedingSpotContext
{
    public List<BreedingHorse> All { get; } = [];

    public BreedingHorse? ChildHorse { get; set; }

    /// <summary>The foal is seen as it was born, although its record has grown already.</summary>
    public bool IsChildSmall { get; set; }

    public IEnumerable<BreedingHorse> Parents => All.Where(view => view != ChildHorse);
}
