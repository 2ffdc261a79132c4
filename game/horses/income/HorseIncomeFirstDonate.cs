/*
 * Loads a saved flag when it starts and returns if that is set; otherwise it sends Amount through
 * the income calculator, then sets and saves the flag.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>The welcome gift of the stables: coins on the pile, once in a game.</summary>
public sealed class HorseIncomeFirstDonate : Component
{
    public const string SaveKey = "HorseIncomeOnceInitializer";

    private ISaveService _saveService = null!;

    public required HorseIncomeCalculator IncomeCalculator { get; init; }
    public CurrencyType CurrencyType { get; init; } = CurrencyType.Money;
    public int Amount { get; init; } = 100;

    protected override void OnStarted()
    {
        var record = _saveService.Load<HorseIncomeOnceSaveData>(SaveKey);
        if (record.IsIncomeApplied) return;
        // Takes the same way as the horses' pay, so the room on the pile limits it too, but no
        // horse's payment time changes.
        IncomeCalculator.AddIncome(CurrencyType, Amount);
        record.IsIncomeApplied = true;
        _saveService.Save(SaveKey, record);
    }

    [Inject]
    private void Construct(ISaveService saveService) => _saveService = saveService;
}
