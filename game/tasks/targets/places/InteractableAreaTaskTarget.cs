namespace GameCore.Gameplay.Tasks;

/// <summary>Counts who steps into an area. An area that has had its use goes; that may count as well.</summary>
public sealed class InteractableAreaTaskTarget : TaskTarget<InteractableAreaObjective>
{
    private List<InteractableArea> _interactableAreas = [];

    public override int MaxProgress => Objective.Amount;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _interactableAreas = FindInScene<InteractableArea>(area => area.UniqueID == Objective.InteractableAreaID);
    }

    protected override void Start()
    {
        TryComplete();
        if (IsCompleted) return;
        foreach (var area in _interactableAreas)
        {
            area.OnAreaEnter += Count;
            area.OnAreaExit += Leave;
            area.OnAreaHide += TryComplete;
        }
    }

    protected override void Stop()
    {
        foreach (var area in _interactableAreas)
        {
            area.OnAreaEnter -= Count;
            area.OnAreaExit -= Leave;
            area.OnAreaHide -= TryComplete;
        }
    }

    protected override SceneObject? GetFocusTransform() => Objective.UseInactiveAreas
        ? _interactableAreas.FirstOrDefault()?.Object : FirstActive(_interactableAreas, static area => area.IsInteractionEnabled);

    private void Count(IInteractionEntity entity) => AddProgress();

    private void Leave(IInteractionEntity entity) => TryComplete();

    private void TryComplete()
    {
        if (Objective.SkipIfInactive && FirstActive(_interactableAreas) == null) SetProgress(MaxProgress);
    }
}
