namespace GameCore.Gameplay.Tasks;

/// <summary>Done by being there: the scene that is travelled to makes the target anew.</summary>
internal sealed class LoadLevelTaskTarget : SceneTaskTarget<LoadLevelObjective, LoadLevelInteractionBehavior>
{
    public override int Progress => LevelsService.ActiveScene == Objective.LoadScene ? 1 : 0;

    protected override bool IsMeant(LoadLevelInteractionBehavior door) => door.LoadScene == Objective.LoadScene;

    protected override SceneObject GetPlace(LoadLevelInteractionBehavior door) => door.Object;
}
