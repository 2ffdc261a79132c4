namespace GameModules.GameResources;

/// <summary>
/// A balance has changed and is stored. <paramref name="ChangeAmount"/> is what was asked for, not what was there to take:
/// rely on the total.
/// </summary>
public readonly record struct ResourceUpdateMessage(
    CurrencyType ResourceType, PlaceValueNumberInt ChangeAmount, PlaceValueNumberInt TotalAfterChange, InteractionEntityType EntityType);
