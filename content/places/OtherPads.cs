namespace Content.Places;

/// <summary>Whoever stands on two marks for goods has come for the nearer one, and hears and gets nothing at the other.</summary>
internal sealed class OtherPads(InteractableArea area)
{
    private Predicate<ItemTransferMediator>? _isNearer;
    private Vector3 _rider;

    public bool AreNearer(Vector3 rider)
    {
        _rider = rider;
        return area.World.Find(_isNearer ??= IsNearer) != null;
    }

    private bool IsNearer(ItemTransferMediator other) => other.InteractableArea is { IsWorking: true } one && one != area
        && one.InteractionEntityType.HasFlag(InteractionEntityType.Player)
        && Vector3.Distance(one.Object.Position, _rider) < Vector3.Distance(area.Object.Position, _rider);
}
