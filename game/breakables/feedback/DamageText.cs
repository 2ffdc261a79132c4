/*
 * Spawns a damage number from the pool, gives it its starting look and animates it until it goes
 * back. Create has to come before Play, because a reused number still has the scale and opacity at
 * which its last animation ended. Play runs two animations side by side, one for the look and one
 * for the movement, and the end of the movement returns the number to the pool.
 */
namespace GameModules.BreakableSystem;

/// <summary>The number that jumps off a thing with each blow.</summary>
public sealed class DamageText : Component
{
    public required Group Content { get; init; }
    public required Text Number { get; init; }
    public DamageTextAnimationPreset AnimationPreset { get; init; } = new();

    public static DamageText Create(IPoolService pool, int damage, Template template, Vector3 position)
    {
        var text = pool.Spawn<DamageText>(template, position, Quaternion.Identity);
        var preset = text.AnimationPreset;
        var chance = text.World.LookChance;
        text.Object.Position += new Vector3(preset.StartPositionRangeHorizontal.GetRandom(chance), preset.StartPositionRangeVertical.GetRandom(chance), 0);
        text.Content.Object.LocalScale = new(preset.StartScale);
        text.Content.Opacity = preset.StartOpacity;
        text.Number.Value = damage.ToString();
        return text;
    }

    /// <summary>Rises, fades and goes back to the pool.</summary>
    public void Play(IPoolService pool)
    {
        var preset = AnimationPreset;
        var chance = World.LookChance;
        var way = new Vector3(preset.FadeMovementRangeHorizontal.GetRandom(chance), preset.FadeMovementRangeVertical.GetRandom(chance), 0);
        var look = World.Tweens.Sequence()
            .Append(Content.FadeTo(1, preset.InFadeOpacityDuration).With(preset.InFadeOpacityEase))
            .Join(Content.Object.ScaleTo(preset.MiddleScale, preset.InFadeScaleDuration).With(preset.InFadeScaleEase))
            .Append(Content.FadeTo(0, preset.OutFadeOpacityDuration).With(preset.OutFadeOpacityEase))
            .Join(Content.Object.ScaleTo(preset.EndScale, preset.OutFadeScaleDuration).With(preset.OutFadeScaleEase))
            .Tween.TiedTo(Object);
        // Only this movement ends the number's life, so a FadeMovementDuration shorter than the
        // look cuts the fade off.
        Object.MoveTo(Object.Position + way, preset.FadeMovementDuration).With(preset.FadeMovementEase).OnComplete(() =>
        {
            // Stopped before the despawn, or a look still running would go on changing a number
            // that the pool may already have lent again.
            look.Stop();
            pool.Despawn(this);
        });
    }
}
