namespace KestrumTemplates.RvPlacements;

/// <summary>A zone that every window may have. An empty text and a missing picture keep what the template shows.</summary>
public abstract record StandardZoneConfig
{
    public bool IsEnabled { get; init; } = true;
}

public abstract record DecoratedZoneConfig : StandardZoneConfig
{
    public ZoneDecorationConfig Decoration { get; init; } = new();
}

public sealed record BackgroundZoneConfig : StandardZoneConfig;

public sealed record HeaderZoneConfig(string Title = "", Sprite? Icon = null) : DecoratedZoneConfig;

public sealed record TextZoneConfig(string Text = "", string StyleName = "") : DecoratedZoneConfig;

public enum DiscountVariant { None = 0, Ribbon = 1, Badge = 2, Stamp = 3 }

public sealed record DiscountZoneConfig(string Text = "", string StyleName = "", DiscountVariant Variant = DiscountVariant.Ribbon) : DecoratedZoneConfig;

public sealed record DownAreaHeaderZoneConfig(string Text = "") : StandardZoneConfig;
