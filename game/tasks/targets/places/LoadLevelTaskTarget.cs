namespace GameCore.Gameplay.Tasks;

/// <summary>Done by being there: the scene that is travelled to makes the target anew.</summary>
public sealed class LoadLevelTaskTarget : TaskTarget<LoadLevelObjective>
{
    private LoadLevelInteractionBehavior? _door;

    public override int MaxProgress => 1;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        if (LevelsService.ActiveScene == Objective.LoadScene) StartAt(1);
        _door = FindInScene<LoadLevelInteractionBehavior>(door => door.LoadScene == Objective.LoadScene).FirstOrDefault();
    }

    protected override void Start() { }

    protected override void Stop() { }

    protected override SceneObject? GetFocusTransform() => _door?.Object;
}
