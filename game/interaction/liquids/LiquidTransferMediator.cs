/*
 * Starts a pouring routine when an item carrier enters the area and stops it when he leaves. The
 * transmitter supplies the steps that move liquid from his holder to the target; this component
 * only decides when they run. Interact and StopInteract share the table of pours, which allows one
 * pour for each entity.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>Whoever stands in its area empties what he carries into the trough.</summary>
public sealed class LiquidTransferMediator : Component
{
    /// <summary>
    /// An entry stays until the entity leaves, even if its routine has run out, so a new pour needs
    /// a new entry into the area.
    /// </summary>
    private readonly Dictionary<IInteractionEntity, Routine> _pours = [];
    private readonly Dictionary<IItemHolder, IEnumerable<Wait>> _steps = []; // the same few come again and again

    /// <summary>Only troughs that take in are served.</summary>
    public TransferType Type { get; init; }

    public required InteractableArea InteractableArea { get; init; }
    public required ItemToLiquidTransmitter Transmitter { get; init; }
    public required ILiquidHolder TargetHolder { get; init; }

    public void Interact(IInteractionEntity entity)
    {
        if (Type != TransferType.Input || entity is not IItemHolderOwner owner || _pours.ContainsKey(entity)) return;
        var hands = owner.ItemHolder;
        if (!_steps.TryGetValue(hands, out var steps)) _steps[hands] = steps = Transmitter.TransferMultiple(hands, TargetHolder, fetch: true);
        _pours[entity] = Run(steps);
    }

    /// <summary>
    /// An entity that never began a pour is not in the table, and its leaving does nothing.
    /// </summary>
    public void StopInteract(IInteractionEntity entity)
    {
        if (_pours.Remove(entity, out var pour)) pour.Stop();
    }

    protected override void OnCreated()
    {
        InteractableArea.OnAreaEnter += Interact;
        InteractableArea.OnAreaExit += StopInteract;
    }

    protected override void OnDestroyed()
    {
        InteractableArea.OnAreaEnter -= Interact;
        InteractableArea.OnAreaExit -= StopInteract;
    }
}
