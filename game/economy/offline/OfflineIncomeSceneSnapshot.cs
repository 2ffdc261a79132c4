namespace GameCore.Gameplay.Currency;

/// <summary>What lies waiting in a scene, in the first currency that is found there.</summary>
internal readonly record struct OfflineIncomeSceneSnapshot(bool HasIncome, CurrencyType CurrencyType, PlaceValueNumberInt Amount);
