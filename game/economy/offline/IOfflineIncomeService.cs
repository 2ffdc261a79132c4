namespace GameCore.Gameplay.Currency;

/// <summary>What served places earn while nobody is there.</summary>
public interface IOfflineIncomeService
{
    /// <summary>Pays for the time in which the game was closed, once.</summary>
    void ProcessOfflineIncome();

    /// <summary>What a place pays for each guest now.</summary>
    void SetCurrentIncome(string id, PlaceValueNumberInt income);

    /// <summary>Whether an assistant serves the place.</summary>
    void SetEnabled(string id, bool isEnabled);

    OfflineIncomeSceneSnapshot GetSceneIncome(string scenePath);

    void ClearSceneIncome(string scenePath);

    bool TryGetHolderMaxIncome(string incomeHolderKey, out PlaceValueNumberInt maxIncome);
}
