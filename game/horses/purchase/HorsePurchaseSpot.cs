namespace GameCore.Gameplay.Breeding;

/// <summary>
/// Where the player finds a horse of their own. It opens when its conditions have passed, offers its horses to whoever
/// walks in, and is gone for good once one of them was chosen.
/// </summary>
public sealed class HorsePurchaseSpot : Component, IKeepsRecord
{
    private ISaveService _saves = null!;
    private IMessagingClient _messages = null!;
    private IStableService _stable = null!;
    private SaveData _data = new();

    [StoredAs("GameCore.Gameplay.Breeding.HorsePurchaseSpot+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public bool IsPurchased;
        public bool IsConditionPassed;
    }

    /// <summary>Also the key of its record.</summary>
    public required string UniqueID { get; init; }

    public required HorseData[] Horses { get; init; }
    public required ConditionExecutor ConditionExecutor { get; init; }
    public required InteractableArea InteractableAreaPurchase { get; init; }

    /// <summary>Stands in for the other area until the spot opens.</summary>
    public required InteractableArea InteractableAreaHolder { get; init; }

    public InteractionProgressBarWUI? InteractionProgressBarWUI { get; init; }

    /// <summary>What appears when the spot opens.</summary>
    public required SceneObject Seat { get; init; }

    public bool IsPurchased => _data.IsPurchased;

    public bool IsConditionPassed => _data.IsConditionPassed;

    public event Action? OnPurchased;

    [Inject]
    private void Construct(ISaveService saves, IMessagingClient messages, IStableService stable)
    {
        _saves = saves;
        _messages = messages;
        _stable = stable;
    }

    public void Initialize()
    {
        _data = _saves.Load<SaveData>(UniqueID);
        InteractionProgressBarWUI?.HideImmediately();
        Object.Active = !_data.IsPurchased;
        if (_data.IsPurchased) return;
        ConditionExecutor.OnPassed += Unlock;
        InteractableAreaPurchase.OnAreaEnter += Offer;
        SetOpen(_data.IsConditionPassed);
        if (!_data.IsConditionPassed) ConditionExecutor.Run();
    }

    protected override void OnDestroyed()
    {
        ConditionExecutor.OnPassed -= Unlock;
        InteractableAreaPurchase.OnAreaEnter -= Offer;
    }

    private void Unlock()
    {
        _data.IsConditionPassed = true;
        _saves.Save(UniqueID, _data);
        SetOpen(true);
    }

    private void SetOpen(bool isOpen)
    {
        if (isOpen) InteractableAreaPurchase.Show();
        else InteractableAreaPurchase.HideImmediately();
        InteractableAreaHolder.Object.Active = !isOpen;
        Seat.Active = isOpen;
    }

    private void Offer(IInteractionEntity entity) => _messages.Publish(new ShowHorseSelectionUIMessage(Horses, Take));

    private void Take(HorseData horse)
    {
        if (_data.IsPurchased) return;
        _stable.ChangeDefaultHorse(_stable.AddHorse(horse));
        _data.IsPurchased = true;
        _saves.Save(UniqueID, _data);
        OnPurchased?.Invoke();
        Object.Active = false;
    }
}
