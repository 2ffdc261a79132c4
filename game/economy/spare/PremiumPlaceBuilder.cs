/*
 * Adds premium parts and followers to a place. Preparing and both notifications run the base step
 * first and then the premium one, so the base has done its share before a premium follower is
 * told.
 */
namespace GameCore.Gameplay.Building;

/// <summary>A place that shows the same premium parts at every level.</summary>
internal sealed class PremiumPlaceBuilder : PlaceBuilder
{
    public IReadOnlyList<IPremiumUpgradableObject> PremiumUpgradables { get; init; } = [];
    public IReadOnlyList<UpgradeStuffTween> PremiumUpgrade { get; init; } = [];

    protected override void InitializeStuff()
    {
        base.InitializeStuff();
        Hide(PremiumUpgrade);
    }

    protected override void NotifyRestoreUpgradables()
    {
        base.NotifyRestoreUpgradables();
        foreach (var one in PremiumUpgradables) one.RestorePremiumUpgrade();
    }

    protected override void NotifyUpgradables()
    {
        base.NotifyUpgradables();
        foreach (var one in PremiumUpgradables) one.PremiumUpgrade();
    }

    /// <summary>
    /// The base is not called here, nor in ReplaceStuff: only the premium parts are shown.
    /// </summary>
    protected override void BuildImmediately() => ShowImmediately(PremiumUpgrade);

    protected override void ReplaceStuff() => PopUp(PremiumUpgrade);
}
