namespace GameModules.InteractableSystem.Stacking;

/// <summary>Which items carry which liquid.</summary>
public sealed record LiquidSettingData(IReadOnlyDictionary<LiquidType, ItemFilter> FiltersSetting);
