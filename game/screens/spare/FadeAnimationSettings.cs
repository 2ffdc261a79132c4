/*
 * Holds a target opacity, a duration and a curve, so that one value can fade either a group or a
 * single graphic.
 */
namespace NewUI;

public sealed record FadeAnimationSettings(float Duration = 0.3f, float ToFade = 1)
{
    public Curve Curve { get; init; } = Curve.Line();

    public Tween DoFade(Group group) => group.FadeTo(ToFade, Duration).With(Curve);

    public Tween DoFade(Graphic graphic) => graphic.FadeTo(ToFade, Duration).With(Curve);
}
