namespace GameCore.Gameplay.Breeding;

/// <summary>Swings the leaves of a door for whoever comes along a line.</summary>
public sealed class SetDoorOpenTrigger(IReadOnlyList<CurveRotateTween> rotateTweens) : ISplineTrigger
{
    public void OnCross(SplineFollower follower)
    {
        foreach (var tween in rotateTweens) tween.PlayAnimation();
    }
}
