namespace GameCore.Gameplay.AI.States;

/// <summary>Says hello to the player and then waits, so that getting on is his own choice. It hears no call meanwhile.</summary>
internal sealed class GreetRidingHorseActorState(
    RidingHorseStateMachine machine,
    RidingHorseActor horse,
    NavMeshNavigator navigator,
    RidingHorseAnimatorController animator) : IPayloadState<HorseHello>
{
    private Routine _greeting;

    public void Enter(HorseHello hello) => _greeting = horse.World.Routines.Start(Greet(hello), horse.Object);

    public void Exit() => _greeting.Stop();

    private IEnumerator<Wait> Greet(HorseHello hello)
    {
        using var saying = hello.Say(navigator, animator);
        while (saying.MoveNext()) yield return saying.Current;
        machine.Enter<StandbyRidingHorseActorState>();
    }
}
