/*
 * Starts from the stored progress and adds one for each breeding message that reaches Count,
 * storing the new number as well.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Counts foals that have been born, in some other scenes as well. The count outlives scenes.</summary>
internal sealed class BreedHorseTaskTarget(IMessagingClient messagingClient)
    : HorseCareTaskTarget<BreedHorseObjective, CompleteBreedingMessage>(messagingClient)
{
    public override bool IsCurrentContext => base.IsCurrentContext || Objective.AdditionalAllowedScenes.Contains(LevelsService.ActiveScene);

    protected override string AreaID => Objective.BreedInteractableAreaID;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        StartAt(TaskService.LoadObjectiveProgress(Objective.UniqueID));
    }

    protected override void Count(CompleteBreedingMessage message)
    {
        // Plus(1) must be read before AddProgress moves the count: from 2 it stores 3, then sets
        // 3; the other way round it would store 4.
        TaskService.SaveObjectiveProgress(Objective.UniqueID, Plus(1));
        AddProgress();
    }
}
