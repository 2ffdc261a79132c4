namespace GameModules.GameResources;

/// <summary>The whole wallet has changed. The dictionary is the receiver's own.</summary>
internal readonly record struct AllResourcesUpdateMessage(Dictionary<CurrencyType, PlaceValueNumberInt> ResourcesValues);
