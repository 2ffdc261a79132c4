namespace KestrumTemplates.RvPlacements;

/// <summary>Lends the rider a better tool for a while.</summary>
public sealed class RvBetterTool : RvPlacement
{
    private RvDamageMultiply _rvDamageMultiplier = null!;

    public string RewardText { get; init; } = "";

    /// <summary>Is added to the usual damage: 3 makes a blow four times as hard.</summary>
    public float DamageMultiplier { get; init; } = 3;

    /// <summary>Seconds of game time.</summary>
    public float DurationMultiplier { get; init; } = 120;

    public OtherWeaponInfo RvWeaponInfo { get; init; } = new();

    [Inject]
    private void Construct(RvDamageMultiply rvDamageMultiplier) => _rvDamageMultiplier = rvDamageMultiplier;

    public override void Initialize()
    {
        _rvDamageMultiplier.SetupTool(RvWeaponInfo);
        base.Initialize();
    }

    protected override ShowRvOfferContainer CreateContainer() => new() { WindowName = WindowTitle, RewardText = RewardText };

    protected override void SuccessfulInteraction() => _rvDamageMultiplier.UpdateDamageMultiply(DamageMultiplier, DurationMultiplier);
}
