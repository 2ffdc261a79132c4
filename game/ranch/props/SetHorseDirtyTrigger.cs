namespace GameCore.Gameplay.Environment;

/// <summary>A muddy spot on a road. Guests' horses that pass it need a wash.</summary>
public sealed class SetHorseDirtyTrigger : ISplineTrigger
{
    public void OnCross(SplineFollower follower) => follower.Object.Find<HorseActor>()?.VisualController.SetDirty();
}
