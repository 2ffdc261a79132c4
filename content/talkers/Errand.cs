namespace Content.Talkers;

/// <summary>
/// What the rider has stopped for. Who is beside a price or a heap of coins has come for those; and where he has just been paid, has built or
/// cleared something, he looks at that until he has been elsewhere. He then wonders about nothing that lies beside it.
/// </summary>
internal sealed class Errand : Component, IFrameStep
{
    private const float Beside = 3, Elsewhere = 4.5f; // metres

    private readonly Predicate<SpendArea> _isPriceHere;
    private readonly Predicate<IncomeHolder> _isHeapHere;
    private IPlayer _player = null!;
    private Vector3? _doneAt;

    public Errand()
    {
        _isPriceHere = price => price is { IsWorking: true, IsEnabled: true } && IsHere(price.Object);
        _isHeapHere = heap => heap is { IsWorking: true, IsEmpty: false } && IsHere(heap.Object);
    }

    /// <summary>It is not what he may wonder about.</summary>
    public bool IsKnown => _doneAt != null || IsBesideOther;

    /// <summary>Something is there that one comes for.</summary>
    public bool IsBesideOther => World.Find(_isPriceHere) != null || World.Find(_isHeapHere) != null;

    private Vector3 Here => _player.CurrentMoveController!.Transform.Position;

    void IFrameStep.FrameStep(float seconds)
    {
        if (_player.CurrentInteractionState == PlayerInteractionState.Interacting) _doneAt = Here;
        else if (_doneAt is { } spot && Vector3.Distance(spot, Here) > Elsewhere) _doneAt = null;
    }

    private void Hear(ResourceUpdateMessage change)
    {
        var isEarned = change is { ResourceType: CurrencyType.Money, EntityType: InteractionEntityType.Player } && change.ChangeAmount > 0;
        if (isEarned || change.ChangeAmount < 0 && World.Find(_isPriceHere) != null) _doneAt = Here;
    }

    private bool IsHere(SceneObject one) => Vector3.Distance(one.Position, Here) < Beside;

    [Inject]
    private void Construct(IPlayer player, IMessagingClient messages)
    {
        _player = player;
        messages.Subscribe<ResourceUpdateMessage>(Hear, SubscriptionType.Disposable);
    }
}
