namespace GameModules.ResourceSpending;

/// <summary>A pile of money, or anything else that a place earns, waiting to be picked up.</summary>
public interface IIncomeHolder
{
    SceneObject Object { get; }

    bool IsEmpty { get; }

    event Action<IResourceItem>? OnCollected;

    /// <summary>
    /// Adds an income, raised by what the player has bought. It belongs to the pile at once, and flies there in a number of
    /// items (0 leaves the number to the pile). Amounts that are too small to count do nothing and complete nothing.
    /// </summary>
    void Add(
        CurrencyData currency,
        PlaceValueNumberInt amount,
        Vector3 spawnPoint,
        int interactionsCount = 0,
        Func<SpawnTweenContext, Tween>? animation = null,
        bool isSave = true,
        Action? onComplete = null);

    /// <summary>Adds coins that do not fly there.</summary>
    void AddImmediately(CurrencyData currency, PlaceValueNumberInt amount, Vector3 spawnPoint, bool isSave = true);

    /// <summary>
    /// Somebody will bring that much later. It belongs to the pile from now on, whatever becomes of him, but is not seen before he has come.
    /// </summary>
    /// <returns>What he has to bring: the amount, raised by what the player has bought.</returns>
    PlaceValueNumberInt Promise(CurrencyData currency, PlaceValueNumberInt amount);

    /// <summary>What was promised flies to the pile.</summary>
    void Fulfil(CurrencyData currency, PlaceValueNumberInt amount, Vector3 spawnPoint, int interactionsCount = 0, Action? onComplete = null);

    /// <summary>Everything on the pile, whatever its currency.</summary>
    PlaceValueNumberInt GetCurrentIncome();

    /// <summary>What comes to lie there if so much is added.</summary>
    PlaceValueNumberInt WorthOf(CurrencyType currency, PlaceValueNumberInt amount);
}
