namespace GameCore.Gameplay.AI;

/// <summary>Where something is fetched, or brought to.</summary>
/// <param name="InteractableArea">Where one stands for it.</param>
/// <param name="Holder">What is there.</param>
/// <param name="Priority">Smaller ones come first.</param>
public sealed record CarrierAssistantDestination(InteractableArea InteractableArea, BaseHolder Holder, int Priority = 0) : IPrioritized
{
    /// <summary>Until then the player stocks it himself.</summary>
    public FirstTime? FirstTime { get; init; }

    /// <summary>How many more items fit onto the shelf.</summary>
    public int Room => ((ItemHolder)Holder).Slots.Count - ((ItemHolder)Holder).GetItemsCount();

    public bool IsInNeed => InteractableArea.IsInteractionEnabled && !Holder.IsFull && FirstTime is not { IsOver: false };
}
