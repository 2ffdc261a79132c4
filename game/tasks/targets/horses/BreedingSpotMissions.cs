/*
 * Finds the scene's TaskLoader on start and answers the pen from whatever task is current when
 * asked; without a loader or task, nothing is between missions.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Stands on a pen and tells it how the story of its scene stands.</summary>
public sealed class BreedingSpotMissions : Component, IBreedingSpotMissions
{
    private TaskLoader? _loader;

    public bool IsBetweenMissions => _loader?.CurrentTask is { Target.IsCompleted: true };

    /// <summary>
    /// Other kinds of mission, or none, give null, which no area with an ID matches.
    /// </summary>
    public bool LeadsTo(InteractableArea area) => area.UniqueID == _loader?.CurrentTask?.Objective switch
    {
        BreedHorseObjective breeding => breeding.BreedInteractableAreaID,
        FoalsOfEachRarityObjective foals => foals.BreedInteractableAreaID,
        GrowHorseObjective growing => growing.GrowInteractableAreaID,
        InteractableAreaObjective visit => visit.InteractableAreaID,
        _ => null,
    };

    protected override void OnStarted() => _loader = World.Find<TaskLoader>();
}
