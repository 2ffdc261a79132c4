namespace KestrumTemplates.RvPlacements;

/// <summary>Lets pictures of a currency fly from a window to its panel. The wallet has the amount already.</summary>
public sealed class GemsSuccessAnimator : Component, ISuccessAnimator
{
    private IHud _hud = null!;

    public required UIParticleAnimator ParticleAnimator { get; init; }
    public required Rectangle FromUI { get; init; }
    public required CurrencyType CurrencyType { get; init; }
    public required Sprite Icon { get; init; }
    public int Count { get; init; } = 10;

    /// <summary>How far from the middle they start, at most.</summary>
    public Vector2 RandomOffset { get; init; } = new(100);

    /// <summary>The window's own, if it hides those of the HUD.</summary>
    public ResourcesUI? Purses { get; init; }

    private Rectangle Target => Purses?.GetResourceTransform(CurrencyType) ?? _hud.GetResourceTransform(CurrencyType);

    [Inject]
    private void Construct(IHud hud) => _hud = hud;

    public void Play(ButtonType buttonType, Action onComplete)
    {
        var holder = ParticleAnimator.Holder.Rectangle;
        var from = holder.FromWindow(FromUI.OnWindow.Middle);
        var to = holder.FromWindow(Target.OnWindow.Middle);
        var flying = Count;
        if (Count < 1) onComplete();
        for (var i = 0; i < Count; i++)
        {
            var share = new Vector2(World.LookChance.NextSingle(), World.LookChance.NextSingle()) * 2 - Vector2.One;
            ParticleAnimator.PlayLocal(from + share * RandomOffset, to, Icon, Land);
        }

        void Land()
        {
            if (--flying == 0) onComplete();
        }
    }
}
