namespace GameCore.Gameplay.Interactable;

/// <summary>Leads the horse along a line within the place, as into a pool.</summary>
internal sealed class MoveSplineHorseInteractionBehavior : HorseInteractionBehavior
{
    private HorseActor? _currentHorse;

    public required Spline Spline { get; init; }
    public required SceneObject TargetPoint { get; init; }

    public override void InterruptInteraction()
    {
        if (_currentHorse.IsAlive()) _currentHorse.SplineNavigator.Halt();
        _currentHorse = null;
    }

    public override void DoCompleteInteraction() => _currentHorse = null;

    protected override void Start(HorseActor horse)
    {
        _currentHorse = horse;
        horse.SplineNavigator.SetSpline(Spline);
        horse.SplineNavigator.MoveTo(TargetPoint.Position, horse.ShowPace, CompleteInteraction);
    }
}
