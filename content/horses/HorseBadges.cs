using Content.Interface;

namespace Content.Horses;

/// <summary>The small sign on a horse that is busy or still growing. A grown-up horse shows what it is doing, so its age has none.</summary>
public static class HorseBadges
{
    public static readonly HorseStateIconsConfig All = new()
    {
        Activities = new Dictionary<ActivityStatus, IconState>
        {
            [ActivityStatus.Stable] = Sign(Icon.Stables, "At home"),
            [ActivityStatus.Riding] = Sign(Icon.Saddle, "Riding"),
            [ActivityStatus.Breeding] = Sign(Icon.Heart, "Breeding"),
        },
        Expected = Sign(Icon.Gift, "Waits for you"),
        Boxless = Sign(Icon.Flower, "Out at pasture"),
        Stages = new Dictionary<GrownStage, IconState>
        {
            [GrownStage.Child] = Sign(Icon.Sprout, "Growing"),
            [GrownStage.Growing_0] = Sign(Icon.Sprout, "Growing"),
            [GrownStage.Growing_1] = Sign(Icon.Sprout, "Growing"),
            [GrownStage.Growing_2] = Sign(Icon.Sprout, "Growing"),
            [GrownStage.Grown] = Sign(Icon.Gift, "Waits in the foal pen"),
        },
    };

    private static IconState Sign(Icon icon, string text) => new() { Icon = icon.Sprite, StringText = text };
}
