namespace GameModules.BreakableSystem;

/// <summary>What is painted on the ground around a thing, such as the shade and leaves below a tree.</summary>
internal sealed class BreakableItemDecalModule : ComponentModule
{
    public IReadOnlyList<View> DecalRenderers { get; init; } = [];
    public bool IsImmediately { get; init; }
    public float Duration { get; init; } = 0.4f;
    public Easing Ease { get; init; }

    public override void Active()
    {
        foreach (var decal in DecalRenderers)
        {
            World.Tweens.StopAll(decal);
            decal.Object.Active = true;
            decal.Opacity = 1;
        }
    }

    public override void Inactive()
    {
        foreach (var decal in DecalRenderers)
        {
            if (IsImmediately) decal.Object.Active = false;
            else World.Tweens.Number(decal, static decal => decal.Opacity, static (decal, value) => decal.Opacity = value, 0, Duration).With(Ease);
        }
    }
}
