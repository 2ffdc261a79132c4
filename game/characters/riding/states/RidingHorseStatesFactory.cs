namespace GameCore.Gameplay.AI.States;

public sealed class RidingHorseStatesFactory(Container container) : ActorStatesFactory(container,
    typeof(ParkRidingHorseActorState), typeof(StandbyRidingHorseActorState), typeof(FollowPlayerRidingHorseActorState),
    typeof(MountedRidingHorseActorState), typeof(JumpRidingHorseActorState), typeof(MakeRoomRidingHorseActorState),
    typeof(GreetRidingHorseActorState), typeof(VisitRidingHorseActorState));
