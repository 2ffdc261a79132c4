namespace GameCore.Gameplay.AI.States;

/// <summary>Trots up to the player, nuzzles him and takes a step back, so that getting on is his own choice. It hears no call meanwhile.</summary>
internal sealed class GreetRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IPlayer player) : IPayloadState<Action>
{
    private const float NoseToCheek = 1.45f, StepBack = 0.65f; // metres
    private const float Patience = 3, Turning = 0.25f, Touches = 0.6f, Nuzzling = 1.9f, Backing = 0.6f; // seconds

    private Routine _greeting;

    /// <param name="onTouched">Told when its nose reaches him.</param>
    public void Enter(Action onTouched) => _greeting = horse.World.Routines.Start(Greet(onTouched), horse.Object);

    public void Exit() => _greeting.Stop();

    private IEnumerator<Wait> Greet(Action onTouched)
    {
        var rider = player.MoveController.Transform;
        var clock = horse.World.Clock;
        var ahead = rider.Position.X >= horse.Object.Position.X ? Vector3.UnitX : -Vector3.UnitX; // both are seen from the side
        var spot = horse.World.Space.Ways.NearestFree(rider.Position - ahead * NoseToCheek);
        rider.TurnTo(Angles.Look(-ahead - Vector3.UnitZ * 0.6f), 2 * Turning); // and his face is seen
        navigator.EnableAgent();
        navigator.MoveTo(spot, ahead, alignOnStop: false);
        for (var givesUpAt = clock.Time + Patience; navigator.NavMeshAgent.IsOnWay && clock.Time < givesUpAt;)
        {
            animator.SetVelocity(navigator.Velocity / navigator.MaxVelocity);
            yield return Wait.Frame;
        }

        navigator.DisableAgent();
        navigator.LookAt(ahead, Turning);
        animator.SetVelocity(0);
        animator.Nuzzle();
        yield return Wait.Seconds(Touches);
        onTouched();
        yield return Wait.Seconds(Nuzzling);

        yield return horse.Object.MoveTo(horse.Object.Position - ahead * StepBack, Backing).With(Ease.InOutSine).UntilEnd();
        machine.Enter<StandbyRidingHorseActorState>();
    }
}
