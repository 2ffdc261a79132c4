namespace GameCore.Gameplay.Breeding;

/// <summary>The pile on which horses pay in one currency.</summary>
public sealed record IncomeHolderEntry(CurrencyType CurrencyType, IncomeHolder IncomeHolder);
