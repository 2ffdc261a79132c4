namespace GameCore.Gameplay.AI.States;

public sealed class RidingHorseStateMachineInstaller : ActorStateMachineInstaller<RidingHorseStateMachine, RidingHorseStatesFactory>;
