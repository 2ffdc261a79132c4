namespace GameModules.ResourceSpending;

/// <summary>A place on a pile on which an item can lie.</summary>
public sealed class IncomeSlot : Component;
