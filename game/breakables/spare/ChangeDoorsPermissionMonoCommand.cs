namespace GameCore.Gameplay.Breakable;

/// <summary>A door that lets others pass once the group on its object is broken.</summary>
internal sealed class ChangeDoorsPermissionMonoCommand : MonoCommand
{
    public required DoorsInteractable Doors { get; init; }
    public InteractionEntityType PermissionWhenAlive { get; init; }
    public required InteractionEntityType Permission { get; init; }

    public override void Initialize()
    {
        if (Object.Find<BreakableGroup>() is { } group) Doors.ChangePermission(group.IsBroke ? Permission : PermissionWhenAlive);
    }

    public override void Execute() => Doors.ChangePermission(Permission);
}
