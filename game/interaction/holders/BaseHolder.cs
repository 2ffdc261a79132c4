namespace GameModules.InteractableSystem.Stacking;

/// <summary>What helpers can be sent to with something in their hands: a holder of items or of a liquid.</summary>
public abstract class BaseHolder : Component
{
    public abstract bool IsFull { get; }

    public abstract bool IsEmpty { get; }

    public abstract ItemFilter ItemFilter { get; }

    /// <summary>Which item of another holder this one could take.</summary>
    public abstract bool TryGetReservation(IItemHolder source, [NotNullWhen(true)] out IItemSlot? booking);
}
