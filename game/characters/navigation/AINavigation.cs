namespace GameCore.Gameplay.AI.Navigation;

/// <summary>What all who queue have in common.</summary>
internal static class AINavigation
{
    /// <summary>The first place in order that is open and has room.</summary>
    public static bool TryGetFreeSlot(
        IReadOnlyList<ActorInteractablePlace> places,
        [NotNullWhen(true)] out ActorInteractablePlace? place,
        [NotNullWhen(true)] out IActorSlot? slot)
    {
        for (var i = 0; i < places.Count; i++)
            if (places[i].IsActiveAndEnabled && places[i].TryGetFreeSlot(out slot))
            {
                place = places[i];
                return true;
            }
        place = null;
        slot = null;
        return false;
    }

    /// <summary>Gives up one spot in a queue, if there is one, and takes another.</summary>
    public static void SwapReservedSlot(
        IActor actor,
        IActorSlot? currentSlot,
        IActorSlot nextSlot,
        Action<IActorSlot?>? onUnreserved = null,
        Action<IActorSlot>? onReserved = null)
    {
        Leave(currentSlot);
        onUnreserved?.Invoke(currentSlot);
        nextSlot.Reserve(actor);
        onReserved?.Invoke(nextSlot);
    }

    public static void Leave(IActorSlot? slot)
    {
        if (slot == null) return;
        slot.Exit();
        slot.Unreserve();
    }
}
