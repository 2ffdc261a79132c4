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

    protected override void Start(IServedHorse horse)
    {
        _currentHorse = horse as HorseActor;
        if (_currentHorse == null)
        {
            CompleteInteraction(); // the player's own keeps to no line
            return;
        }
        _currentHorse.SplineNavigator.SetSpline(Spline);
        _currentHorse.SplineNavigator.MoveTo(TargetPoint.Position, _currentHorse.ShowPace, CompleteInteraction);
    }
}
