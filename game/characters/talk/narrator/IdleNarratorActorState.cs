namespace GameCore.Gameplay.AI.States;

/// <summary>Stands, and has all the time in the world.</summary>
internal sealed class IdleNarratorActorState : IState
{
    public void Enter() { }

    public void Exit() { }
}
