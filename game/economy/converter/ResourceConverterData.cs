namespace GameModules.ResourceSpending;

/// <summary>One unit of the first becomes one of the second.</summary>
public sealed record ResourceConverterData(CurrencyData InputResource, CurrencyData OutputResource);
