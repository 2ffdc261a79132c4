/*
 * Ties each button to a function that returns the obstacle as text, or null for none, and to the
 * action of a press. InitializeActions wires these once, and UpdateButtons asks the same functions
 * when a horse is selected or equipped. Selling and feeding ask theirs again when they act, since
 * the state can have changed by then. A choice to ride only sets _isRideDue; BeginRide calls the
 * horse after the stables have closed.
 */
namespace GameCore.UI;

// Selling, riding, breeding and meals. Whatever stands in the way of one blocks its button, and is what a press on it then says.
public sealed partial class StablesUI
{
    /// <summary>So many horses always stay, so that there can be foals.</summary>
    private const int MinHorsesBreedingCount = 2;

    private const string Busy = "The horse is busy";
    private const string AlreadyEquipped = "You are riding this one already";
    private const string NotEnough = "Not enough horses";
    private const string NotEnoughCoins = "Not enough coins";
    private const string NeedBreedingStable = "Need breeding stable";

    private ManualUnscaledTimer _popupMessageTimer = null!;
    /// <summary>
    /// Set by Equip and cleared by BeginRide. In between, the default horse counts as ridden
    /// although nobody sits on it yet.
    /// </summary>
    private bool _isRideDue;

    public required SellPopupUI SellPopupUI { get; init; }
    public required BaseButtonUI SellButton { get; init; }

    /// <summary>In place of that button for a horse that has no price.</summary>
    public required SceneObject FamilySign { get; init; }

    public required BaseButtonUI BreedingButton { get; init; }
    public required BaseButtonUI EquipButton { get; init; }

    /// <summary>A warning comes at most once in so many seconds.</summary>
    public float WarningSeconds { get; init; } = 1;

    /// <summary>
    /// IsRidden is asked separately, because ObstacleToRiding lets the default horse pass while the
    /// player is on foot.
    /// </summary>
    public bool ShowsNewMount => IsDisplaying && SelectedHorse is { } horse && !IsRidden(horse) && ObstacleToRiding(horse) == null;

    private bool IsInSaddle => World.Find<MountHub>() is { IsMounted: true };

    /// <summary>
    /// Built at first use and then kept: a field initializer could not reach the buttons and
    /// methods of this object.
    /// </summary>
    private (BaseButtonUI Button, Func<HorseSaveData, string?> Obstacle, Action<HorseSaveData> Act)[] Actions => field ??=
    [
        (SellButton, ObstacleToSelling, AskToSell),
        (EquipButton, ObstacleToRiding, Equip),
        (BreedingButton, ObstacleToBreeding, GoToBreeding),
        (FeedButton, ObstacleToFeeding, Feed),
    ];

    private void InitializeActions()
    {
        _popupMessageTimer = new(World.Clock, WarningSeconds);
        foreach (var (button, obstacle, act) in Actions)
        {
            button.OnClicked += WithHorse(act);
            // The obstacle is worked out at the press, so the text fits the present state. If it
            // has gone meanwhile, Warn gets null and says nothing.
            button.OnCanceled += WithHorse(horse => Warn(button, obstacle(horse)));
        }
    }

    private void UpdateButtons(HorseSaveData horse)
    {
        foreach (var (button, obstacle, _) in Actions) button.SetInteractableBlock(this, isBlocked: obstacle(horse) != null);
        FamilySign.Active = horse.Personal.StaysForGood;
        SellButton.Object.Active = !horse.Personal.StaysForGood && horse.Personal.GrownStage >= GrownStage.Adult; // nobody puts a price on a foal
    }

    /// <summary>
    /// The first match wins: family comes before the count, and the count before being busy. With 2
    /// horses none can be sold, with 3 one can.
    /// </summary>
    private string? ObstacleToSelling(HorseSaveData horse) => horse.Personal switch
    {
        { StaysForGood: true } => $"{horse.Personal.Name} is family and stays with you",
        _ when _stableService.GetHorsesCount() <= MinHorsesBreedingCount => NotEnough,
        { IsAvailable: false } => Busy,
        _ => null,
    };

    private string? ObstacleToRiding(HorseSaveData horse)
    {
        // On foot and with no ride due, the default horse may be chosen again, which is how the
        // player has it called.
        if (IsRidden(horse) && (_isRideDue || IsInSaddle)) return AlreadyEquipped;
        if (horse.Personal is { HasArrived: false, IsExpected: false }) return $"{horse.Personal.Name} waits for you in the foal pen";
        return horse.Personal.IsAvailable ? null : Busy;
    }

    private bool IsRidden(HorseSaveData horse) => _stableService.TryGetDefaultHorse(out var ridden) && ridden == horse;

    /// <summary>
    /// Here 2 horses are enough, while ObstacleToSelling refuses at 2, because a sale would leave
    /// only 1.
    /// </summary>
    private string? ObstacleToBreeding(HorseSaveData horse)
    {
        if (horse.Personal.GrownStage < GrownStage.Adult) return $"{horse.Personal.Name} is still a foal";
        if (!_breedingService.IsHasBreedingSpot()) return NeedBreedingStable;
        return _stableService.GetHorsesCount() < MinHorsesBreedingCount ? NotEnough : null;
    }

    private string? ObstacleToFeeding(HorseSaveData horse) => _wallet.GetCount(CurrencyType.Money) < FeedPriceOf(horse) ? NotEnoughCoins : null;

    private void Warn(BaseButtonUI button, string? text)
    {
        // A warning that comes too soon after the last one is dropped, not kept for later.
        if (text == null || !_popupMessageTimer.IsPassed) return;
        _popupMessageTimer.Tick();
        var (horse, pressed) = (ViewUI.Object.Rectangle.OnWindow.Middle, button.Object.Rectangle.OnWindow.Middle);
        var place = new Vector3(horse.X, pressed.Y, 0); // over the horse, where there is room for a sentence
        _messagingClient.Publish<ShowPopUpRequest>(new ShowPopUpTextRequest(MessageType.TextMessage, place, text), MessagingRoute.SenderAndAllLocals);
    }

    private void AskToSell(HorseSaveData horse)
    {
        var warning = IsRidden(horse) ? $"You ride {horse.Personal.Name}. Another horse will come when you call." : "A sold horse does not come back.";
        // The callback holds the horse that was asked about, so the sale does not depend on what
        // is selected when it runs.
        SellPopupUI.Show(horse, $"{PriceOf(horse):short}", warning, () => Sell(horse));
    }

    private void Sell(HorseSaveData horse)
    {
        // Coins fly between the answer and this call. If an obstacle has come up or the cell has
        // gone by then, nothing is sold or paid.
        if (ObstacleToSelling(horse) != null || HorseCollectionUI.GetStableCell(horse.UniqueID) is not { } cell) return;
        // The neighbour is looked up while the sold cell is still in the collection. Deselect also
        // comes before the removal, as it still calls the selected cell.
        var next = HorseCollectionUI.GetNextStableCell(cell)!;
        Deselect();
        HorseCollectionUI.RemoveCell(cell);
        _stableService.RemoveHorse(horse.UniqueID);
        _wallet.AddResource(new(CurrencyType.Money, PriceOf(horse)));
        Select(next);
        HorseCollectionUI.ShowCell(next);
    }

    private PlaceValueNumberInt PriceOf(HorseSaveData horse) => _market.GetHorsePrice(horse.Rarity.Level, horse.Rarity.Rarity);

    private void Equip(HorseSaveData horse)
    {
        IsKnown = true;
        _isRideDue = true;
        _stableService.ChangeDefaultHorse(horse.UniqueID);
        HorseCollectionUI.UpdateCellsState();
        ViewUI.UpdateStatus();
        ViewUI.Preview.Greet();
        // Has to follow the change of the default horse and of _isRideDue: the obstacle reads
        // both, and now blocks the ride button for this horse.
        UpdateButtons(horse);
        Warn(EquipButton, $"You ride {horse.Personal.Name} from now on");
    }

    /// <summary>Whoever has chosen a horse to ride is taken up as soon as he sees his ranch again.</summary>
    private void BeginRide()
    {
        if (_isRideDue && !IsInSaddle && _stableService.HasDefaultHorse()) _messagingClient.Publish(new HorseCallRequestMessage());
        // Cleared even when no call went out, so that an old choice does not summon a horse at a
        // later closing.
        _isRideDue = false;
    }

    private void GoToBreeding(HorseSaveData horse)
    {
        _messagingClient.Publish(new OpenBreedingMessage(HorseID: horse.UniqueID), MessagingRoute.SenderAndAllLocals);
        Hide();
    }
}
