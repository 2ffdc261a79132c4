namespace GameCore.Gameplay.Interactable;

/// <summary>The guest pays: as much as the level of the place is worth, in items that fly onto the pile.</summary>
public sealed class AddIncomeInteractionBehavior : InteractionBehaviorBase, IUpgradableObject
{
    private const int GenerousItems = 12;
    private const float HandHeight = 1;

    private IOfflineIncomeService _offlineIncomeService = null!;
    private IIncomeService _incomeService = null!;
    private PlaceValueNumberInt? _currentIncome, _told;
    private PlaceValueNumberInt _promised;
    private int _payment; // an answer to one that was broken off is not heard

    public required CurrencyData Currency { get; init; }
    public required IReadOnlyList<IncomeUpgrade> Income { get; init; }
    public string OfflineIncomeId { get; init; } = "";

    /// <summary>Whether the guest stays until the last coin has landed. It belongs to the pile from the start.</summary>
    public bool WaitsForCoins { get; init; } = true;

    /// <summary>Tells what a guest pays here, and bounces when one does.</summary>
    public BouncedNumberText? BouncedNumberText { get; init; }

    /// <summary>The pile; the one on this object or below it when none is given.</summary>
    public IIncomeHolder IncomeHolder { get => field ??= Object.Get<IIncomeHolder>(); init; }

    public PlaceValueNumberInt CurrentIncome => _currentIncome ??= Income[0].Income;

    /// <summary>Where the money leaves the guest's hands.</summary>
    public Vector3 SpawnPoint => (InteractablePlace.InteractingEntity?.Object ?? Object).Position + Vector3.UnitY * HandHeight;

    /// <summary>A generous guest is on his way here, and has not paid yet.</summary>
    public bool HasPromise => _promised > 0;

    /// <summary>A generous guest has just paid what he had promised.</summary>
    public event Action<PlaceValueNumberInt>? OnPromiseKept;

    /// <summary>A guest who is on his way here will pay so many times as much. That is certain from now on, even if the player does not stay.</summary>
    public void Promise(float multiplier) => _promised += IncomeHolder.Promise(Currency, CurrentIncome * multiplier);

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        _incomeService.OnMultiplied += TellFee;
        TellFee();
        place.OnAssistantBound += HelpersChanged;
        place.OnAssistantUnbound += HelpersChanged;
        if (place.HasAssistant) TellWhetherServed();
    }

    public override void Dispose()
    {
        _incomeService.OnMultiplied -= TellFee;
        if (InteractablePlace != null)
        {
            InteractablePlace.OnAssistantBound -= HelpersChanged;
            InteractablePlace.OnAssistantUnbound -= HelpersChanged;
        }
        base.Dispose();
    }

    public override void StartInteraction()
    {
        var multiplier = (InteractablePlace.InteractingEntity as IPayerActor)?.RewardMultiply ?? 1;
        if (multiplier == 0)
        {
            CompleteInteraction();
            return;
        }
        if (BouncedNumberText is { IsWorking: true } label) label.Bounce();
        var payment = ++_payment;
        var before = IncomeHolder.GetCurrentIncome();
        if (multiplier > 1 && _promised > 0) KeepPromise(Finish);
        else if (multiplier > 1) IncomeHolder.Add(Currency, CurrentIncome * multiplier, SpawnPoint, GenerousItems, onComplete: Finish);
        else IncomeHolder.Add(Currency, CurrentIncome, SpawnPoint, onComplete: Finish);
        var isTooLittle = IncomeHolder.GetCurrentIncome() == before; // nothing flies then, and nobody would answer
        if (isTooLittle || !WaitsForCoins) Finish();

        void Finish()
        {
            if (payment != _payment) return;
            _payment++;
            CompleteInteraction();
        }
    }

    public override void InterruptInteraction() => _payment++;

    public void RestoreUpgrade(int level) => Upgrade(level);

    public void Upgrade(int level)
    {
        foreach (var upgrade in Income)
        {
            if (upgrade.Level != level) continue;
            _currentIncome = upgrade.Income;
            _offlineIncomeService.SetCurrentIncome(OfflineIncomeId, upgrade.Income);
        }
        TellFee();
    }

    /// <summary>What comes to lie there, with all that makes it more.</summary>
    private void TellFee()
    {
        var fee = IncomeHolder.WorthOf(Currency.CurrencyType, CurrentIncome);
        if (fee == _told || !Object.Active) return;
        if (_told is { } before) BouncedNumberText?.SetNumber(before, fee);
        else BouncedNumberText?.SetNumberInstant(fee);
        _told = fee;
    }

    private void KeepPromise(Action onComplete)
    {
        var promised = _promised;
        _promised = 0;
        IncomeHolder.Fulfil(Currency, promised, SpawnPoint, GenerousItems, onComplete);
        OnPromiseKept?.Invoke(promised);
    }

    private void HelpersChanged(IActor helper) => TellWhetherServed();

    /// <summary>What needs the player's own hands earns nothing while he is away.</summary>
    private void TellWhetherServed() =>
        _offlineIncomeService.SetEnabled(OfflineIncomeId, HandWork.IsLeftToHelpers((ActorInteractablePlace)InteractablePlace));

    [Inject]
    private void Construct(IOfflineIncomeService offlineIncomeService, IIncomeService incomeService)
    {
        _offlineIncomeService = offlineIncomeService;
        _incomeService = incomeService;
    }
}
