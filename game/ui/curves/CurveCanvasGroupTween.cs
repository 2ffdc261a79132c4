/*
 * Fades a group to Alpha along the base's curve, and gives back the opacity recorded at creation
 * when it is stopped or disabled.
 */
namespace KestrumTemplates.RvPlacements;

public sealed class CurveCanvasGroupTween : CurveValueTween
{
    private float _startAlpha;

    public Group? TargetCanvasGroup { get; init; }
    public float Alpha { get; init; } = 1;

    /// <summary>
    /// Without a given target, the group on this object is looked up at each use.
    /// </summary>
    private Group Group => TargetCanvasGroup ?? Object.Get<Group>();

    protected override void Record() => _startAlpha = Group.Opacity;

    protected override void Restore() => Group.Opacity = _startAlpha;

    protected override Tween Change() => Shaped(Group.FadeTo(Alpha, Duration));
}
