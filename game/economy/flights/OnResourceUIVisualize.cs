namespace GameModules.GameResources.UI;

/// <summary>
/// An icon is to fly from a place in the world into the currency's panel. The amount is in the wallet already: see
/// <see cref="ResourcesUnderWay"/>.
/// </summary>
internal readonly record struct OnResourceUIVisualize(CurrencyData CurrencyData, Vector3 Position, PlaceValueNumberInt Income);
