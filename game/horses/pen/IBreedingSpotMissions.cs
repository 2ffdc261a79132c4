namespace GameCore.Gameplay.Breeding;

/// <summary>What a pen has to know of the story, so that no mission misses what is done there.</summary>
public interface IBreedingSpotMissions
{
    /// <summary>One mission is done and the next has not begun: nobody would count a step into the area.</summary>
    bool IsBetweenMissions { get; }

    /// <summary>The running mission is done in this area.</summary>
    bool LeadsTo(InteractableArea area);
}
