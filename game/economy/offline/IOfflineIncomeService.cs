namespace GameCore.Gameplay.Currency;

/// <summary>What served places earn while nobody is there.</summary>
internal interface IOfflineIncomeService
{
    /// <summary>Pays for the time in which the game was closed, or in which the player was elsewhere before. Each hour once.</summary>
    void ProcessOfflineIncome();

    /// <summary>What a place pays for each guest now.</summary>
    void SetCurrentIncome(string id, PlaceValueNumberInt income);

    /// <summary>Whether an assistant serves the place.</summary>
    void SetEnabled(string id, bool isEnabled);

    OfflineIncomeSceneSnapshot GetSceneIncome(string scenePath);

    /// <summary>Takes out of a scene's piles what was picked up elsewhere. The rest goes on waiting.</summary>
    void ClearSceneIncome(string scenePath, BigResourceData collected);

    bool TryGetHolderMaxIncome(string incomeHolderKey, out PlaceValueNumberInt maxIncome);
}
