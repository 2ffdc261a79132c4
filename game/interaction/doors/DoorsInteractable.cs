/*
 * Keeps a list of who is at a set of doors, so that they open for the first and close after the
 * last. Interact adds whoever is admitted, StopInteract takes him out, and both move the doors
 * only when the list stops or starts being empty. OpenDoors and CloseDoors leave the list alone.
 */
namespace GameModules.InteractableSystem;

/// <summary>Opens its doors for whoever may pass, and closes them behind the last one.</summary>
public sealed class DoorsInteractable : Component, IInteractable
{
    private readonly List<IInteractionEntity> _charactersInside = [];
    private IHapticService? _hapticService;
    private InteractionEntityType _interactionEntityType;

    public required InteractionEntityType InteractionEntityType
    {
        get => _interactionEntityType;
        init => _interactionEntityType = value;
    }

    public required IDoor[] Doors { get; init; }

    public bool IsInteractionEnabled { get; set; } = true;

    public void ChangePermission(InteractionEntityType permission) => _interactionEntityType = permission;

    public void Interact(IInteractionEntity entity)
    {
        // Permission counts on entry alone; whoever is on the list can still leave after it has
        // changed.
        if (!IsInteractionEnabled || !InteractionEntityType.Admits(entity) || _charactersInside.Contains(entity)) return;
        _charactersInside.Add(entity);
        if (_charactersInside.Count > 1) return;
        OpenDoors(entity);
        if (entity.Interactor.EntityType == InteractionEntityType.Player) _hapticService?.Light();
    }

    public void StopInteract(IInteractionEntity entity)
    {
        // Remove gives false for somebody who was never admitted, so his leaving closes nothing.
        if (_charactersInside.Remove(entity) && _charactersInside.Count == 0) CloseDoors();
    }

    public void OpenDoors(IInteractionEntity entity)
    {
        foreach (var door in Doors) door.Open(entity);
    }

    public void CloseDoors()
    {
        foreach (var door in Doors) door.Close();
    }

    [Inject]
    private void Construct(IHapticService? hapticService = null) => _hapticService = hapticService;
}
