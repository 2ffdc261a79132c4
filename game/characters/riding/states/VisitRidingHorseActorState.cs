namespace GameCore.Gameplay.AI.States;

/// <summary>Goes somewhere for its own pleasure, and stands still there. Called, it leaves that at once.</summary>
internal sealed class VisitRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IMessagingClient messages,
    ICameraController camera,
    IPlayer player)
    : AIControlledRidingHorseActorState(machine, horse, navigator, animator, messages), IPayloadState<IHorseVisit>
{
    private const float Haste = 5.5f, Turning = 0.35f, Stop = 0.4f, Thanks = 1.5f; // metres a second, seconds
    private const float Elbow = 1, Berth = 2.8f; // metres: who is as near to the spot as that stands in it, and how near it comes then

    private readonly UnseenShortCut _shortCut = new(navigator, camera);
    private IHorseVisit _visit = null!;
    private IEnumerable<Wait>? _go;
    private Routine _going;
    private float _trot, _thanked;

    /// <summary>Whoever rides on takes it along from what it has often had, and before it has said thank you.</summary>
    protected override bool IsFree => _visit.IsOver || _visit.IsAgain;

    public void Enter(IHorseVisit visit)
    {
        Enter();
        _visit = visit;
        _thanked = 0;
        _trot = Navigator.MaxVelocity;
        Horse.World.Routines.Replace(ref _going, _go ??= Go(), Horse.Object);
    }

    public override void Exit()
    {
        base.Exit();
        _going.Stop();
        Navigator.NavMeshAgent.Speed = _trot;
        _visit.End();
    }

    protected override void Step()
    {
        if (!_visit.IsOver) return;
        if (_thanked == 0) Animator.Greet();
        _thanked += Horse.World.Clock.Delta;
        if (_thanked > Thanks) Machine.Enter<StandbyRidingHorseActorState, Standing>(Standing.Left);
    }

    private IEnumerable<Wait> Go()
    {
        var (one, spot) = (Horse.Object, _visit.Spot);
        Navigator.EnableAgent();
        if (!camera.IsVisibleView(one.Position)) _shortCut.Take(spot.Position, isCalled: true);
        Navigator.NavMeshAgent.Speed = Haste;
        for (var stood = 0f; !Navigator.HasArrived(spot.Position) && stood < (IsTaken(spot) ? _visit.Patience : Stop);)
        {
            if (IsTaken(spot) && Vector3.Distance(one.Position, spot.Position) < Berth) Navigator.NavMeshAgent.Stop();
            else Navigator.MoveTo(spot, alignOnStop: false);
            yield return Wait.Frame;
            Animator.SetVelocity(Navigator.Velocity / Navigator.MaxVelocity);
            stood = Navigator.IsMoving ? 0 : stood + Horse.World.Clock.Delta;
        }

        Navigator.DisableAgent();
        Animator.SetVelocity(0);
        if (!IsTaken(spot))
        {
            one.TurnTo(spot.Rotation, Turning);
            var seconds = MathF.Max(Turning, Vector3.Distance(one.Position, spot.Position) / _trot);
            yield return one.MoveTo(spot.Position, seconds).UntilEnd(); // the last steps lead through the place
        }
        _visit.Begin();
    }

    /// <summary>The player stands in its place, and it does not push.</summary>
    private bool IsTaken(SceneObject spot) => Vector3.Distance(player.MoveController.Transform.Position, spot.Position) < Elbow;
}
