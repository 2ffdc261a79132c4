namespace GameCore.Gameplay.Tasks;

/// <summary>Counts who steps into an area. An area that has had its use goes; that may count as well.</summary>
internal sealed class InteractableAreaTaskTarget(IPlayer player) : SceneTaskTarget<InteractableAreaObjective, InteractableArea>
{
    private Chores? _chores;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        if (Things is [var area, ..]) _chores = Chores.Around(area, (player as IItemHolderOwner)?.ItemHolder);
    }

    /// <summary>An area beside a guest opens only when he has all that he needs. Shelves are empty at each start, so that may take an errand.</summary>
    protected override SceneObject? FindGoal() => base.FindGoal() ?? _chores?.Due?.GetNextStop() ?? _chores?.Serving?.Post;

    protected override bool IsMeant(InteractableArea area) => area.UniqueID == Objective.InteractableAreaID;

    protected override SceneObject? GetPlace(InteractableArea area) => area.IsInteractionEnabled ? area.Object : null;

    protected override SceneObject? GetFocusTransform() => Objective.UseInactiveAreas && Things is [var first, ..] ? first.Object : base.GetFocusTransform();

    protected override void Start()
    {
        Look();
        if (IsCompleted) return;
        base.Start();
        if (Things.Exists(static area => area.IsAlive() && area.FindInside(IsThere) != null)) AddProgress();
    }

    /// <summary>Who stands there when the mission begins need not come again.</summary>
    private static bool IsThere(IInteractionEntity entity) => entity is not IMovableObject { IsMoving: true };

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
