namespace GameCore.Gameplay.AI.States;

/// <summary>Says hello to the player and then waits, so that getting on is his own choice. It hears no call meanwhile.</summary>
internal sealed class GreetRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator,
    IPlayer player) : IPayloadState<Action>
{
    private Routine _greeting;

    /// <param name="onTouched">Told when its nose reaches him.</param>
    public void Enter(Action onTouched) => _greeting = horse.World.Routines.Start(Greet(onTouched), horse.Object);

    public void Exit() => _greeting.Stop();

    private IEnumerator<Wait> Greet(Action onTouched)
    {
        using var hello = HorseHello.Say(navigator, animator, player, onTouched);
        while (hello.MoveNext()) yield return hello.Current;
        machine.Enter<StandbyRidingHorseActorState>();
    }
}
