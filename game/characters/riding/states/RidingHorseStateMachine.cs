namespace GameCore.Gameplay.AI.States;

public sealed class RidingHorseStateMachine(RidingHorseStatesFactory states) : ActorStateMachine(states);
