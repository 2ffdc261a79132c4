namespace GameCore.Gameplay.AI;

/// <summary>Where something is fetched, brought to, or thrown away.</summary>
/// <param name="InteractableArea">Where one stands for it.</param>
/// <param name="Holder">What is there.</param>
/// <param name="Priority">Smaller ones come first.</param>
public sealed record CarrierAssistantDestination(InteractableArea InteractableArea, BaseHolder Holder, int Priority = 0) : IPrioritized
{
    /// <summary>Until then the player stocks it himself.</summary>
    public FirstTime? FirstTime { get; init; }

    /// <summary>What one item pours into a trough.</summary>
    public float LitersEach { get; init; } = 1;

    /// <summary>How many more items fit onto the shelf, or into the trough.</summary>
    public int Room => Holder switch
    {
        ItemHolder shelf => shelf.Slots.Count - shelf.GetItemsCount(),
        LiquidHolder { IsFull: false } trough => (int)MathF.Ceiling(trough.FreeCapacity / LitersEach),
        _ => 0,
    };

    public bool IsInNeed => InteractableArea.IsInteractionEnabled && !Holder.IsFull && FirstTime is not { IsOver: false };
}
