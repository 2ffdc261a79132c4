namespace GameCore.Gameplay.Tasks;

/// <summary>Counts who steps into an area. An area that has had its use goes; that may count as well.</summary>
public sealed class InteractableAreaTaskTarget : SceneTaskTarget<InteractableAreaObjective, InteractableArea>
{
    protected override bool IsMeant(InteractableArea area) => area.UniqueID == Objective.InteractableAreaID;

    protected override SceneObject? GetPlace(InteractableArea area) => area.IsInteractionEnabled ? area.Object : null;

    protected override SceneObject? GetFocusTransform() => Objective.UseInactiveAreas && Things is [var first, ..] ? first.Object : base.GetFocusTransform();

    protected override void Start()
    {
        Look();
        if (!IsCompleted) base.Start();
    }

    protected override void Watch(InteractableArea area)
    {
        area.OnAreaEnter += Count;
        area.OnAreaExit += Look;
        area.OnAreaHide += Look;
    }

    protected override void LetGo(InteractableArea area)
    {
        area.OnAreaEnter -= Count;
        area.OnAreaExit -= Look;
        area.OnAreaHide -= Look;
    }

    private void Count(IInteractionEntity entity) => AddProgress();

    private void Look(IInteractionEntity entity) => Look();

    private void Look()
    {
        if (Objective.SkipIfInactive && !Things.Exists(static area => area.IsAlive() && area.Object.IsActive)) SetProgress(MaxProgress);
    }
}
