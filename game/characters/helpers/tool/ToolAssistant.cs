namespace GameCore.Gameplay.AI;

/// <summary>Fetches a tool when a place has broken down, and takes it there. The place does the rest.</summary>
public sealed class ToolAssistant : Assistant<ToolAssistantContext>, IItemHolderOwner
{
    public IItemHolder ItemHolder { get; private set; } = null!;

    /// <summary>Stays chosen for as long as it is broken.</summary>
    public BrokenPlace? TargetPlace { get; set; }

    public bool HasToolFor(BrokenPlace place) => ItemHolder.TryGetLastReservedSlot(place.Place.Filter, out _);

    protected override void BeginWork()
    {
        TargetPlace = null;
        Enter<FindWorkplaceToolAssistantState>();
    }

    [Inject]
    private void Construct(IItemHolder itemHolder) => ItemHolder = itemHolder;
}
